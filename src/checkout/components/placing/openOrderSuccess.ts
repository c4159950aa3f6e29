import { onTrackOrder, openOrders } from '@/checkout/components/success/waysOn';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome, SentOrder } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';
import { cartData } from '@/goods/rules/cart/cartData';
import { tellResult } from '@/services/payments/unreadResults';

/**
 * Returns the parameters that tell the success screen what was ordered: the goods of one supplier's order, or the
 * payloads of several orders.
 */
const ordered = ({ payloads, shown }: SentOrder, order: NonNullable<OrderOutcome['answer']>['response']) => {
  const response = order ?? undefined;
  const [supplier] = payloads;
  if (!shown.merchantId || !supplier) return { orderPayload: payloads, response };
  const productsInOrder = supplier.productList;
  const entries = productsInOrder.map((entry) => [entry.productInfo.id, entry] as const);
  return {
    productKeys: entries.map(([id]) => id),
    productsInOrder,
    orderData: response,
    cartData: cartData({
      merchantId: supplier.merchant_id,
      objProductList: Object.fromEntries(entries),
      supplier,
      reservedDeliveryDates: null,
      bonusProducts: [],
    }),
  };
};

/**
 * Closes the purchase screens, so that the owner can't order the same goods twice. Then it opens the success screen. If
 * the phone doesn't know what an earlier order contains, it opens the order itself.
 */
export const openOrderSuccess = ({ payment, answer, isEarlier }: OrderOutcome) => {
  const order = answer?.response ?? undefined;
  if (isEarlier && !payment.details) {
    if (order?.parcels?.length === 1) onTrackOrder(order);
    else openOrders();
  } else {
    const sent = payment.details ?? { payloads: [], shown: {} };
    navigate('App');
    navigate('Cart', {
      screen: 'OrderSuccess',
      params: { ...ordered(sent, order), ...sent.shown, reference: payment.reference },
    });
  }
  // An order that was placed earlier lacks the products that the owner has added to the cart since then. So tell the
  // owner which order this is.
  if (isEarlier) tellResult({ standing: 'paid', payment }, texts.ORDER_WAS_PLACED);
};
