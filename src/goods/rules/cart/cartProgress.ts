import type { CartData } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { noteTexts } from '@/goods/noteTexts';
import { progressTexts as texts } from '@/goods/progressTexts';
import { getDeliveryFee } from './deliveryFee';
import { getMinimumOrderAmount } from './minimumOrder';

interface CartProgress {
  /** Shown in colour, before `subText`. */
  mainText?: string;
  subText?: string;
  /** From 0 to 1. Missing if the cart has no amount to reach. */
  progress?: number;
}

type Figures = Pick<CartData, 'amountNoShippingFee' | 'crpDiscount'>;

/** The next amount that a supplier's cart should reach. First comes the minimum order, then free delivery. */
export const cartProgress = (
  merchant: Partial<MerchantRecord>,
  { amountNoShippingFee: amount, crpDiscount }: Figures,
): CartProgress => {
  const least = merchant.with_existing_order ? 0 : getMinimumOrderAmount(merchant);
  if (amount < least) {
    if (amount <= 0)
      return { mainText: `${appStrings.MINIMUM_ORDER}: `, subText: getFormattedPesos(least), progress: 0 };
    const missing = getFormattedPesos(sum([least, -amount]));
    return {
      mainText: `${noteTexts.ADD} ${missing} `,
      subText: noteTexts.MERCHANT_TO_CHECKOUT,
      progress: amount / least,
    };
  }
  // Use the amount before the discounts of cart rules, because the delivery fee depends on it.
  const goods = sum([amount, crpDiscount]);
  const freeFrom = toNumber(merchant.minimum_order);
  if (getDeliveryFee(merchant) > 0) {
    if (goods >= freeFrom) return { mainText: texts.FREE_DELIVERY_FREE_CAPITAL, progress: 1 };
    const target = `${getFormattedPesos(freeFrom)} ${texts.MIN_ORDER_SMALL}`;
    return { mainText: `${texts.FREE_DELIVERY_WITH_MIN_ORDER} `, subText: target, progress: goods / freeFrom };
  }
  if (least > 0) return { mainText: texts.MINIMUM_ORDER_REACHED_SMALL, progress: 1 };
  return toNumber(merchant.shipping_fee) > 0 ? {} : { mainText: texts.NO_MIN_ORDER_FREE_DELIVERY };
};
