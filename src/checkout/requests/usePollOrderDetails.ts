import { useEffect, useState } from 'react';
import { areSomeParcelsCancelled, areSomeParcelsPaymentPending } from '@/checkout/rules/order/parcelTests';
import type { OrderRecord } from '@/contract/records/order';
import { type OrderIds, useGetOrder } from '@/orders/requests/useGetOrder';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { useCaller } from '@/services/requests/useCaller';

// In milliseconds: the pause between two requests, and the time after which the app stops asking
const pause = 5000;
const patience = 25_000;

interface Callbacks {
  /** Runs when no parcel waits for its payment any more. It also runs when the time is over. */
  onCompleted?: (order: OrderRecord | null) => unknown;
  /**
   * Runs if the order couldn't be read, or if some parcels were cancelled while others still wait for their payment. In
   * the second case, `error` is null.
   */
  onError?: (error: RequestFailure | null, order: OrderRecord | null) => unknown;
}

/** Reads an order again and again until its payment is decided or the time is over. */
export const usePollOrderDetails = (callbacks: Callbacks = {}) => {
  const [pollingOrder, setPollingOrder] = useState(false);
  const caller = useCaller(callbacks);
  const { getOrder } = useGetOrder();

  const [poll] = useState(() => {
    let endsAt = 0;
    let order: OrderRecord | null = null;
    let next: ReturnType<typeof setTimeout>;
    let last: ReturnType<typeof setTimeout>;

    const stop = () => {
      endsAt = 0;
      clearTimeout(next);
      clearTimeout(last);
    };
    const end = (tell: () => unknown) => {
      stop();
      setPollingOrder(false);
      tell();
    };
    const complete = () => end(() => caller.callbacks.onCompleted?.(order));
    const fail = (error: RequestFailure | null) => end(() => caller.callbacks.onError?.(error, order));

    const read = async (ids: OrderIds) => {
      const asked = endsAt;
      const { data, error } = await getOrder({ variables: ids });
      if (!asked || asked !== endsAt) return;
      // Run no callback here, because the app looks up the order again after the owner has signed in.
      if (error instanceof SignInLost) return end(() => undefined);
      if (error) return fail(error);
      order = data?.response ?? null;
      const parcels = order?.parcels ?? [];
      // Browsers slow down timers while a page is in the background, so also check here whether the time is over.
      if (!areSomeParcelsPaymentPending(parcels) || Date.now() >= endsAt) complete();
      else if (areSomeParcelsCancelled(parcels)) fail(null);
      else next = setTimeout(() => read(ids), pause);
    };

    const start = ({ variables }: { variables: OrderIds }) => {
      if (endsAt) return;
      endsAt = Date.now() + patience;
      order = null;
      last = setTimeout(complete, patience);
      setPollingOrder(true);
      read(variables);
    };
    return { start, stop };
  });
  useEffect(() => poll.stop, [poll]);

  return { pollingOrder, callPollOrderDetails: poll.start };
};
