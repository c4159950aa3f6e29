import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { getDisplayAmount } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';

type Supplier = Partial<
  Pick<MerchantRecord, 'code' | 'minimum_order' | 'shipping_fee' | 'shipping_fee_always_on' | 'shipping_fee_name'>
>;

/**
 * The delivery fee. `amount` is the price of the goods before cart rules lower it. Without `amount`, the fee is that of
 * a small order.
 */
export const getFeeForAmount = (supplier: Supplier, amount?: number) => {
  const { shipping_fee, shipping_fee_always_on, minimum_order } = supplier;
  const isFree =
    !shipping_fee_always_on && Boolean(amount) && minimum_order != null && amount! >= toNumber(minimum_order);
  return isFree ? 0 : toNumber(shipping_fee);
};

/**
 * The delivery fee for the chosen date. Goods from the app's maker have no second fee if they come together with an
 * earlier order.
 */
export const getCartDeliveryFee = (
  supplier: Supplier,
  cartAmount?: number,
  deliveryDates: readonly DeliveryDate[] = [],
) => {
  const comesAlong = deliveryDates.find(({ selected }) => selected)?.with_existing_order === true;
  return comesAlong && isZentaroFMCG(supplier.code) ? 0 : getFeeForAmount(supplier, cartAmount);
};

/** The delivery fee that only small orders pay. It is 0 if the supplier has no fee, or if every order pays the fee. */
export const getDeliveryFee = ({ shipping_fee, shipping_fee_always_on }: Supplier) =>
  shipping_fee_always_on ? 0 : toNumber(shipping_fee);

/** @public */
export const getFormattedDeliveryFee = getDisplayAmount;

/** The name of the delivery fee, alone and as part of longer labels. Suppliers can have their own name for it. */
export const getDeliveryFeeLabels = ({ shipping_fee_name }: Supplier) => {
  const name = shipping_fee_name || appStrings.DELIVERY_FEE;
  return {
    shippingFeeName: name,
    shippingFeeNameWithColon: `${name}:`,
    shippingFeeNameCOD: `${name} (COD)`,
    shippingFeeNamePaidViaCOD: `${name} (Paid via COD only)`,
    fixedShippingFeeName: `Fixed ${name}`,
    noMinOrderFixedShippingFeeName: `No min. order, Fixed ${name}:`,
  };
};
