import { PAYMENT_METHODS } from '@/contract/payments';
import type { CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import type { NewOrder, NewOrderItem, OrderMeta } from '@/contract/records/order';
import { transformDateFormat } from '@/core/dates';
import { toJSONStringify } from '@/core/values/json';
import { roundNumberToTwoDecimals, tokaraRoundedDown } from '@/core/values/money';

export const generateCreateOrderItems = (entries: readonly CartProductEntry[] = []): NewOrderItem[] =>
  entries
    .filter(({ quantity }) => quantity > 0)
    .map(({ quantity, amount, merchant_id, productInfo: { id, display_name = '' } }) => ({
      merchant_id,
      quantity,
      product_id: id,
      amount: { value: roundNumberToTwoDecimals(amount) },
      name: display_name,
    }));

/** What the order service is asked for. `reference` is the purchase's own: a second order with it gets the first one. */
export const getPlaceOrderPayload = (
  payloads: readonly MerchantOrderPayload[],
  order_id = '',
  merchant_profile_id: number | undefined,
  priorityFee = 0,
  reference: string,
): NewOrder => {
  const meta: OrderMeta = { reference, ows_cashback_bundles: [] };
  return {
    requested_delivery_dates: payloads.map(({ merchant_id, deliveryDates }) => ({
      merchant_id,
      delivery_date: transformDateFormat(deliveryDates.find(({ selected }) => selected)?.date),
    })),
    payments: payloads.map(({ merchant_id, amount, isSelected }) => ({
      merchant_id,
      amount: isSelected ? tokaraRoundedDown(amount) : 0,
      method: PAYMENT_METHODS.COD,
      ...(merchant_profile_id && { merchant_profile_id }),
    })),
    items: payloads.flatMap(({ productList }) => generateCreateOrderItems(productList)),
    promotions: payloads.map(({ merchant_id }) => ({ merchant_id, promotion_ids: [''], mp_promotion_ids: [] })),
    priorityFee,
    meta: toJSONStringify(meta),
    ...(order_id && { order_id }),
  };
};
