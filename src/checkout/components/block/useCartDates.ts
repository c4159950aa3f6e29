import { useEffect } from 'react';
import { GET_DELIVERY_DATE } from '@/checkout/requests/deliveryDateDocuments';
import { getCartDates } from '@/checkout/rules/dates/cartDates';
import { isDateBlocked } from '@/checkout/rules/dates/isDateBlocked';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import { useOwnerReturn } from '@/core/screenFocus';
import { isSame } from '@/core/values/isSame';
import { sum, toNumber } from '@/core/values/numbers';
import { getFeeForAmount } from '@/goods/rules/cart/deliveryFee';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { useLoaded } from '@/services/requests/useLoaded';

type Dates = readonly DeliveryDate[];

const chosenIn = (dates: Dates) => dates.find(({ selected }) => selected)?.date;

/** Loads the dates on which the supplier can deliver an order, and stores them in the order with one of them chosen. */
export const useCartDates = (payload: MerchantOrderPayload, onPayloadChanged: (change: PayloadChange) => void) => {
  const { merchant_id, deliveryDates: known, amount, crpDiscount, with_existing_order } = payload;
  const answer = useLoaded<{ response?: Dates | null }>(
    { query: GET_DELIVERY_DATE, location: 'GET_DELIVERY_DATE', maxAge: 0 },
    { merchant_id },
  );
  useOwnerReturn(answer.reload);

  const offer = (dates: Dates, chosen = chosenIn(known)) => {
    const cart = {
      hasExistingOrder: with_existing_order === true,
      minimumOrder: toNumber(payload.minimum_order),
      cartAmount: amount,
      // This fee depends on the price of the goods, not on the chosen date.
      deliveryFee: getFeeForAmount(payload, sum([amount, crpDiscount])),
    };
    const isBlocked = (date: DeliveryDate) => isDateBlocked(date, cart);
    const deliveryDates = getCartDates(dates, { chosen, merchant: payload, isBlocked });
    if (!isSame(deliveryDates, known)) onPayloadChanged({ merchant_id, deliveryDates });
  };
  const listed = answer.data?.response;
  useEffect(() => {
    if (listed) offer(listed);
  }, [listed]);
  // Check the dates again when the cart changes. If the cart is now too small for a delivery of its own, it has to come
  // together with an earlier order, so some dates aren't possible any more.
  useEffect(() => {
    if (known.length) offer(known);
  }, [amount]);

  return {
    status: answer.status,
    reload: answer.reload,
    onSelectDeliveryDate: (dates: Dates) => offer(dates, chosenIn(dates)),
  };
};
