import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome, SentOrder } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';
import { cartData } from '@/goods/rules/cart/cartData';
import { Toast } from '@/ui/overlays/Toast';

/** The success screen gets the goods of a single supplier's order, or the payloads of several orders. */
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
 * Opens the success screen. First it closes the screens of the purchase, because the owner could order the same goods
 * again there.
 */
export const openOrderSuccess = ({ payment, answer, isEarlier }: OrderOutcome) => {
  const sent = payment.details ?? { payloads: [], shown: {} };
  navigate('App');
  navigate('Cart', { screen: 'OrderSuccess', params: { ...ordered(sent, answer?.response), ...sent.shown } });
  // Tell the owner that this is the earlier order, because it lacks the products that were added since then.
  if (isEarlier) Toast({ message: texts.ORDER_WAS_PLACED, kind: 'good', isShort: false });
};
