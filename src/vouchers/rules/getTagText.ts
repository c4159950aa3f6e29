import { PromoType, RebateType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import { dateFormats } from '@/core/values/dateFormats';
import { change24to12, convertToLocalDate } from '@/core/values/dates';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isFlashSalePromo } from '@/goods/rules/deals/flashSales';
import { isRebateVoucher, isSponsoredVoucher } from '@/goods/rules/deals/kinds';
import { isBundle } from '@/goods/rules/products/items';
import { texts } from '@/vouchers/texts';

/** The tag on a product's card. It names the product's promotion, and is empty if there is none. */
export const getTagText = (product: Partial<ProductRecord>) => {
  if (isBundle(product)) return texts.BUNDLE;
  const promo = product.promoData ?? {};
  if (isFlashSalePromo(promo)) {
    const end = change24to12(convertToLocalDate(promo.display_end_time, dateFormats.HH_MM));
    return `${texts.SALE_ENDS_IN} ${end.replace(':00', '')}`;
  }
  const paysCoins = isRebateVoucher(promo) || isSponsoredVoucher(promo);
  if ((!paysCoins && promo.promo_type !== PromoType.DISCOUNT) || toNumber(promo.rebate_value) <= 0) return '';
  const kind = paysCoins ? texts.CASH_BACK : texts.DISCOUNT_SMALL;
  if (promo.rebate_type === RebateType.ABSOLUTE) return kind;
  return promo.rebate_type === RebateType.PERCENTAGE ? `${roundNumberToTwoDecimals(promo.rebate_value)}% ${kind}` : '';
};
