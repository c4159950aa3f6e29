import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { screenNames } from '@/contract/screenNames';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/featureFlags';
import { getTagText } from '@/vouchers/rules/getTagText';

interface Tagged {
  product?: Partial<ProductRecord>;
  screenName?: string;
  tagTextOverride?: string;
}

const withCartBonus: readonly string[] = [screenNames.BuyLandingPage, screenNames.SKUActivity];

/** What the tag of a card says: that it counts for the cart bonus, or else its promotion. */
export const getSKUTagText = ({ product = {}, screenName = '', tagTextOverride = '' }: Tagged) => {
  const isCartBonusEnabled = withCartBonus.includes(screenName) && isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED);
  const tagText = tagTextOverride || (isCartBonusEnabled ? appStrings.CART_BONUS : getTagText(product));
  return { isCartBonusEnabled, tagText };
};
