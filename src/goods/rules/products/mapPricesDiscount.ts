import { PromoType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, getFormattedPesos, isPotentialDiscountPromo } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

type Pack = Partial<ProductRecord>;

const isPromoted = ({ promoData, discountRate }: Pack) => {
  const type = promoData?.promo_type;
  if (type === PromoType.DISCOUNT) return isPotentialDiscountPromo(discountRate);
  return type === PromoType.DYNAMIC_REBATE || type === PromoType.SPONSORED_PRODUCT;
};

const priceEntry = (pack: Pack) => {
  const rate = toNumber(pack.discountRate);
  const discountedPrice = rate ? getDiscountedPrice(pack.price, rate) : 0;
  return {
    pack,
    price: pack.price,
    priceText: getFormattedPesos(pack.price),
    discountedPrice,
    discountedPriceText: discountedPrice ? getFormattedPesos(discountedPrice) : '',
    isPotentialPromoProduct: isPromoted(pack),
  };
};

/**
 * The price on a small card. It is the price of the first pack that is on promotion. If no pack is on promotion, it is
 * the price of the first pack.
 */
export const mapPricesDiscount = ({ variants = [] }: { variants?: readonly (Pack | undefined)[] }) => {
  const entries = variants.filter((pack) => String(pack?.is_disabled) !== '1').map((pack = {}) => priceEntry(pack));
  return entries.find(({ isPotentialPromoProduct }) => isPotentialPromoProduct) ?? entries[0];
};
