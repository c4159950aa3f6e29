import { useSelector } from 'react-redux';
import { getSuggestionKind } from '@/catalog/rules/suggestionBlocks';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { screenNames } from '@/contract/names/screenNames';
import { SuggestionPlace } from './SuggestionPlace';
import { SuggestionProductBlock } from './SuggestionProductBlock';
import { SuggestionPromoItemsBlock } from './SuggestionPromoItemsBlock';

/** The products or deals that the server suggests to the store now. */
export const SuggestionBlock = () => {
  const block = useSelector(suggestionProductBlockSlice.selectors.productBlock);
  if (block.type === undefined) return <SuggestionPlace />;
  const kind = getSuggestionKind(block);
  if (kind === 'deals')
    return <SuggestionPromoItemsBlock screenName={screenNames.MerchantSelection} isFromProductBlock />;
  return kind ? <SuggestionProductBlock /> : null;
};
