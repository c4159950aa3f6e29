import { confirm_payment_details, fmcgPlaceOrder, place_order } from '@/analytics/events/orders';
import { goodsInEvents } from '@/checkout/rules/order/goodsInEvents';
import {
  isCreditCardPayment,
  isPaymentTypeUsingLedra,
  isPaymentUsingTokara,
} from '@/checkout/rules/payment/paymentTests';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress } from '@/contract/records/payment';
import { keyValueStore } from '@/core/keyValueStore';
import { getRoundedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';

const current_screen_name = screenNames.ConfirmPaymentActivity;

/** The sums that are paid by credit, by coins and in other ways. */
const payments = (order: MerchantOrderPayload, purchase: PaymentInProgress, fee: number) => {
  const { selectedPayment = {}, amountInfo } = purchase;
  const modeValue = amountInfo?.modeValue ?? 0;
  return {
    pay_later: isPaymentTypeUsingLedra(selectedPayment.type) ? modeValue : '0.00',
    tokara: isPaymentUsingTokara(selectedPayment.mode) ? modeValue : '0.00',
    cash_on_delivery: getRoundedPrice(order.amount - modeValue + order.dueOnDelivery + fee),
    merchant_id: order.merchant_id,
    current_screen_name,
  };
};

/** Reports that the owner has confirmed how an order is paid. */
export const reportConfirmation = (order: MerchantOrderPayload, purchase: PaymentInProgress) => {
  const isCard = isCreditCardPayment(purchase.selectedPayment?.type);
  const parameters = {
    ...payments(order, purchase, isZentaroFulFillment(order) ? order.deliveryFee : 0),
    credit_card: isCard ? String(purchase.creditCardInfo?.totalPayment ?? '0.00') : '0.00',
    promotion_ids: order.promotion_id,
  };
  confirm_payment_details({ parameters });
};

/** Reports a refused order. The success screen reports placed orders. */
export const reportRefusedOrder = (order: MerchantOrderPayload, purchase: PaymentInProgress) => {
  const parameters = {
    ...payments(order, purchase, order.deliveryFee),
    'Total Order Size': roundNumberToTwoDecimals(order.amount),
    order_placement_status: 'false',
    'Selected Delivery Date': purchase.selectedDeliveryDate,
    'Promo Items Exists': String(order.promoRebate > 0),
    ...goodsInEvents(order.productList),
  };
  place_order({ parameters });
  if (!isZentaroFulFillment(order)) return;
  const outOfStock = keyValueStore.getJSONObject(storageKeys.OOS_PRODUCTS_IN_ZT_CART_PARAMS);
  fmcgPlaceOrder({ parameters: { ...parameters, ...outOfStock, order_id: '', current_screen_name } });
};
