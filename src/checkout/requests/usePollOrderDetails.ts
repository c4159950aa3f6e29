import { useEffect, useState } from 'react';
import { areSomeParcelsCancelled, areSomeParcelsPaymentPending } from '@/checkout/rules/order/parcelTests';
import type { OrderRecord } from '@/contract/records/order';
import { type OrderIds, useGetOrder } from '@/orders/requests/useGetOrder';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { useCaller } from '@/services/requests/useCaller';

// In milliseconds
const pause = 5000;
const patience = 25_000;

interface Callbacks {
  /** No parcel awaits its payment any more, or all patience is used up: the order tells which. */
  onCompleted?: (order: OrderRecord | null) => unknown;
  /** Reading it has failed; without an error, some parcel was cancelled. */
  onError?: (error: RequestFailure | null, order: OrderRecord | null) => unknown;
}

/** Reads an order again and again until the bank has paid it. */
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
      // The order is looked up again once its owner has signed in.
      if (error instanceof SignInLost) return end(() => undefined);
      if (error) return fail(error);
      order = data?.response ?? null;
      const parcels = order?.parcels ?? [];
      // A page in the background has slow timers.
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
