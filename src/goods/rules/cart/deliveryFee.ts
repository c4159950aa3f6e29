import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { getDisplayAmount } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';

type Supplier = Partial<
  Pick<MerchantRecord, 'code' | 'minimum_order' | 'shipping_fee' | 'shipping_fee_always_on' | 'shipping_fee_name'>
>;

/** The fee for so many pesos of goods, before any discount of cart rules. Without an amount, the fee of a small order. */
export const getFeeForAmount = (supplier: Supplier, amount?: number) => {
  const { shipping_fee, shipping_fee_always_on, minimum_order } = supplier;
  const isFree =
    !shipping_fee_always_on && Boolean(amount) && minimum_order != null && amount! >= toNumber(minimum_order);
  return isFree ? 0 : toNumber(shipping_fee);
};

/** The same for the date that is chosen: what comes with an earlier order of the maker's own shop costs no second fee. */
export const getCartDeliveryFee = (
  supplier: Supplier,
  cartAmount?: number,
  deliveryDates: readonly DeliveryDate[] = [],
) => {
  const comesAlong = deliveryDates.find(({ selected }) => selected)?.with_existing_order === true;
  return comesAlong && isZentaroFMCG(supplier.code) ? 0 : getFeeForAmount(supplier, cartAmount);
};

/** The fee that a large order doesn't have; 0 where there is none, or where every order has it. */
export const getDeliveryFee = ({ shipping_fee, shipping_fee_always_on }: Supplier) =>
  shipping_fee_always_on ? 0 : toNumber(shipping_fee);

/** @public */
export const getFormattedDeliveryFee = getDisplayAmount;

/** What a supplier's fee is called, in the places that show it. */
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
