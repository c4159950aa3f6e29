import type { CartData, CartProductEntry, DeliveryReservation } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { getFeeForAmount } from './deliveryFee';
import { validateProductsMinQtyAddToCart } from './minimumOrder';
import { cartBonusItemsTotalSum, productListTotalAmount, productListTotalPoint } from './totals';

export interface CartQuestion {
  /** The id of the supplier whose goods are counted. If it is empty, the whole cart is counted. */
  merchantId: string;
  objProductList: Readonly<Record<string, CartProductEntry>>;
  /** Missing for the whole cart, or if the app doesn't know the supplier. */
  supplier?: MerchantRecord;
  reservedDeliveryDates: DeliveryReservation | null;
  /** The products that count towards the cart bonus. Empty if there is no bonus. */
  bonusProducts: readonly ProductRecord[];
}

/** The totals of one supplier's cart, or of the whole cart. */
export const cartData = (question: CartQuestion): CartData => {
  const { merchantId, objProductList, supplier, reservedDeliveryDates, bonusProducts } = question;
  const entries = Object.values(objProductList);
  const productList = merchantId ? entries.filter(({ merchant_id }) => merchant_id === merchantId) : entries;
  const { amount: goods, ...amounts } = productListTotalAmount(productList);
  const rewards = productListTotalPoint(productList);
  const { rebate, regRebate, promoRebate, discountAvailed, crpDiscount, crpRebate } = rewards;
  const shippingFee = supplier ? getFeeForAmount(supplier, goods) : 0;
  const isZentaro = supplier && isZentaroFulFillment(supplier);
  return {
    ...amounts,
    productList,
    objProductList,
    cart_merchants_ids: Object.keys(Object.fromEntries(entries.map(({ merchant_id }) => [merchant_id, true]))),
    amount: sum([goods, -crpDiscount, isZentaro ? 0 : shippingFee]),
    amountNoShippingFee: sum([goods, -crpDiscount]),
    rebate: roundNumberToTwoDecimals(rebate),
    regRebate: roundNumberToTwoDecimals(regRebate),
    promoRebate: roundNumberToTwoDecimals(rebate - regRebate),
    totalPromotionRebates: promoRebate,
    totalDiscountAvailed: discountAvailed,
    crpDiscount,
    crpRebate,
    minimumOrder: toNumber(supplier?.minimum_order),
    shippingFee,
    isZentaro,
    areSKUsMetMinOrderQty: validateProductsMinQtyAddToCart(productList),
    cartBonusAmount: bonusProducts.length ? cartBonusItemsTotalSum(productList, bonusProducts, merchantId) : 0,
    merchantReservedDeliveryDate:
      merchantId && reservedDeliveryDates?.merchantID === merchantId ? reservedDeliveryDates : null,
  };
};
