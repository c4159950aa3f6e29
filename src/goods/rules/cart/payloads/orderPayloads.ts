import { PAYMENT_METHODS, type PaymentMethod } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { CashbackBundle, NewOrder, NewOrderPayment, OrderMeta } from '@/contract/records/order';
import { formatDate } from '@/core/values/dates';
import { toJSONStringify } from '@/core/values/json';
import { tokaraRoundedDown } from '@/core/values/money';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { isUUID } from '@/goods/rules/deals/kinds';
import { generateCreateOrderItems } from './orderItems';
import { getTotalByField } from './payloadTotals';
import { getPaymentMethod } from './paymentMethod';

const { COD, LEDRA, TOKARA, CARD } = PAYMENT_METHODS;

/** The field that holds the amount for each payment method. */
const amountFields = {
  [COD]: 'amount',
  [LEDRA]: 'credits_to_use',
  [TOKARA]: 'points_to_use',
  [CARD]: 'amount',
} as const satisfies Record<PaymentMethod, keyof MerchantOrderPayload>;

const toPayment = (
  { merchant_id, payment_option_id, credit_service_option_id, additionalPayments }: MerchantOrderPayload,
  payloads: readonly MerchantOrderPayload[],
  merchant_profile_id?: number,
): NewOrderPayment => {
  const method = getPaymentMethod(payment_option_id);
  return {
    merchant_id,
    amount: tokaraRoundedDown(getTotalByField(amountFields[method], payloads, merchant_id)),
    method,
    ...(merchant_profile_id && { merchant_profile_id }),
    ...(method === LEDRA && { credit_service_option_id }),
    ...(method === CARD && additionalPayments),
  };
};

/** Puts the ids of coupons and of other promotions into separate fields. A coupon's id is a UUID. */
const toPromotions = ({ merchant_id, selectedTOCVoucher, paymentPromosUsed = [] }: MerchantOrderPayload) => {
  const deal = selectedTOCVoucher?.promotion_id ?? '';
  const isCoupon = isUUID(deal);
  return {
    merchant_id,
    promotion_ids: isCoupon ? [] : [deal],
    mp_promotion_ids: [...(isCoupon ? [deal] : []), ...paymentPromosUsed.filter(isUUID)],
  };
};

const toBundles = ({ productList }: MerchantOrderPayload): CashbackBundle[] => {
  const bundle = productList.find(({ productInfo }) => isItemUptradeBundle(productInfo))?.productInfo;
  if (!bundle) return [];
  const bundleProducts = (bundle.bundleProducts ?? []).map(({ id, quantity = 1, display_name = '' }) => ({
    id,
    quantity,
    name: display_name,
  }));
  return [{ id: bundle.id, bundleName: bundle.display_name ?? '', bundleProducts }];
};

/**
 * The request for an order. Each purchase has its own `reference`. If the app sends a purchase twice, the service
 * returns the first order. The service refuses an order whose total isn't `confirmed_total`.
 */
export const getPlaceOrderPayload = (
  payloads: readonly MerchantOrderPayload[],
  order_id = '',
  merchant_profile_id: number | undefined,
  priorityFee = 0,
  reference: string,
  confirmed_total?: number,
): NewOrder => {
  const meta: OrderMeta = {
    reference,
    confirmed_total,
    savings: Object.fromEntries(payloads.map((payload) => [payload.merchant_id, orderFigures(payload).deals])),
    ows_cashback_bundles: payloads.flatMap(toBundles),
  };
  return {
    requested_delivery_dates: payloads.map(({ merchant_id, deliveryDates }) => ({
      merchant_id,
      delivery_date: formatDate(deliveryDates.find(({ selected }) => selected)?.date),
    })),
    payments: payloads.map((payload) => toPayment(payload, payloads, merchant_profile_id)),
    items: payloads.flatMap(({ productList }) => generateCreateOrderItems(productList)),
    promotions: payloads.map(toPromotions),
    priorityFee,
    meta: toJSONStringify(meta),
    ...(order_id && { order_id }),
  };
};
