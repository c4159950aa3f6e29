import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome, SentOrder } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';
import { cartData } from '@/goods/rules/cart/cartData';
import { Toast } from '@/ui/overlays/Toast';

/** The success screen gets the goods of one supplier's order. For several orders, it gets the payloads instead. */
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
 * Opens the success screen. It closes the purchase screens first. Otherwise, the owner could order the same goods again
 * there.
 */
export const openOrderSuccess = ({ payment, answer, isEarlier }: OrderOutcome) => {
  const sent = payment.details ?? { payloads: [], shown: {} };
  navigate('App');
  navigate('Cart', { screen: 'OrderSuccess', params: { ...ordered(sent, answer?.response), ...sent.shown } });
  // This order was placed earlier, so it lacks products that were added since. Tell the owner.
  if (isEarlier) Toast({ message: texts.ORDER_WAS_PLACED, kind: 'good', isShort: false });
};
