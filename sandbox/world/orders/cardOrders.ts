import { ORDER_STATUSES } from '@/contract/orders';
import type { NewOrderPayment } from '@/contract/records/order';
import { notPaid } from '../../service';
import { type CardSession, cardLifetime, cardSessionsOf, cardVerdictsOf } from '../payments/cardPayments';
import type { Store } from '../store';
import type { World } from '../world';
import { cancelParcel } from './cancelParcel';
import { ordersOf } from './orders';

/**
 * Updates the orders whose card payment isn't confirmed yet. If the bank confirms the payment, the order is placed. If
 * the bank refuses or takes too long, or if the store orders again, the waiting order is cancelled.
 */
export const settleCardOrders = (world: World, store: Store, isOrderingAgain = false) => {
  for (const order of ordersOf(world, store)) {
    for (const parcel of order.parcels) {
      if (parcel.status !== ORDER_STATUSES.PAYMENT_PENDING) continue;
      const verdict = cardVerdictsOf(world).get(order.cardPaymentId ?? '');
      if (verdict === 'VERIFIED') parcel.status = ORDER_STATUSES.PENDING;
      else if (verdict || isOrderingAgain || world.now() - order.placedAt > cardLifetime) {
        cancelParcel(world, store, order, parcel, ['Hindi natuloy ang bayad sa card', "The card wasn't charged"]);
        parcel.payment.amount = 0;
      }
    }
  }
};

/**
 * The card that the owner has entered for this order. Refuses the order if there is no such card, or if the owner
 * entered it too long ago.
 */
export const acceptedCard = (world: World, store: Store, draft: string, payment: NewOrderPayment): CardSession => {
  const session = cardSessionsOf(world).find(
    (one) =>
      one.username === store.username &&
      one.order_id === draft &&
      one.merchantId === payment.merchant_id &&
      one.payment_id === payment.payment_id &&
      one.requestId !== undefined &&
      one.requestId === payment.payment_request_id,
  );
  if (!session || world.now() - session.startedAt > cardLifetime) {
    throw notPaid('Ilagay ulit ang card mo para makabayad.', 'Please enter your card again to pay.');
  }
  return session;
};
