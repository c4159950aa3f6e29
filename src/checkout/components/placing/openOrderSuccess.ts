import type { OrderOutcome } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';

/** The order is placed. Nothing of its purchase stays open below, where a press or two would buy it again. */
export const openOrderSuccess = ({ payment, answer }: Pick<OrderOutcome, 'payment' | 'answer'>) => {
  const { payloads = [], shown = {} } = payment.details ?? {};
  const order = answer?.response ?? undefined;
  const productsInOrder = payloads.flatMap(({ productList }) => productList);
  const params = shown.merchantId
    ? { productKeys: productsInOrder.map(({ productInfo }) => productInfo.id), productsInOrder, orderData: order }
    : { orderPayload: payloads, response: order };
  navigate('App');
  navigate('Cart', { screen: 'OrderSuccess', params: { ...params, ...shown } });
};
