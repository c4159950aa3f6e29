import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { getTagText } from '@/vouchers/rules/getTagText';

interface Tagged {
  product?: Partial<ProductRecord>;
  screenName?: string;
  tagTextOverride?: string;
}

const withCartBonus: readonly string[] = [screenNames.BuyLandingPage, screenNames.SKUActivity];

/** The text on a card's tag. It says that the product counts towards the cart bonus, or else names its promotion. */
export const getSKUTagText = ({ product = {}, screenName = '', tagTextOverride = '' }: Tagged) => {
  const isCartBonusEnabled = withCartBonus.includes(screenName) && isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED);
  const tagText = tagTextOverride || (isCartBonusEnabled ? appStrings.CART_BONUS : getTagText(product));
  return { isCartBonusEnabled, tagText };
};
