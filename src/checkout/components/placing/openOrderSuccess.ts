import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome, SentOrder } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';
import { cartData } from '@/goods/rules/cart/cartData';
import { Toast } from '@/ui/overlays/Toast';

/** One supplier's order is told by its goods, several by their payloads. */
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

/** The order is placed. Nothing of its purchase stays open below, where a press or two would buy it again. */
export const openOrderSuccess = ({ payment, answer, isEarlier }: OrderOutcome) => {
  const sent = payment.details ?? { payloads: [], shown: {} };
  navigate('App');
  navigate('Cart', { screen: 'OrderSuccess', params: { ...ordered(sent, answer?.response), ...sent.shown } });
  // What has come into the cart since isn't in it.
  if (isEarlier) Toast({ message: texts.ORDER_WAS_PLACED, kind: 'good', isShort: false });
};
