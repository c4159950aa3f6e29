import { createContext } from 'react';
import { isSuggestionBlockScreen } from '@/catalog/rules/products/orders';
import { CustomList } from '@/contract/catalog';

/** What the cards of a list tell events about it. */
export interface ProductListDetails {
  /** The screen from which the list was opened. */
  fromScreen?: string;
  customListName?: string;
  customListID?: string;
  /** Of a list that stands on the home as a block of products. */
  productBlockId?: string;
}

export const ProductListContext = createContext<ProductListDetails>({});

export const shouldAddSuggestionBlockParams = (
  { fromScreen, customListName }: ProductListDetails,
  screenName?: string,
) =>
  isSuggestionBlockScreen(fromScreen) ||
  isSuggestionBlockScreen(screenName) ||
  customListName === CustomList.SuggestionProductBlock;
