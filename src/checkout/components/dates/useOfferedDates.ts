import { useEffect, useRef, useState } from 'react';
import { useGetDeliveryDates } from '@/checkout/requests/useGetDeliveryDates';
import { getOfferedDates } from '@/checkout/rules/dates/dateOffers';
import { useGetDeliveryFeeModifiers } from '@/checkout/state/useGetDeliveryFeeModifiers';
import type { DeliveryReservation } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useOwnerReturn } from '@/core/screenFocus';
import { isAvailable } from '@/goods/rules/products/orders';

type Dates = readonly DeliveryDate[];

const none: Dates = [];

interface Offer {
  merchantId: string;
  /** The dates that the previous screen has loaded. */
  listed?: Dates;
  /** True if `listed` is old. Then it is shown only until new dates are loaded. */
  areListedOld?: boolean;
  hasExistingOrder: boolean;
  reservation: DeliveryReservation | null;
}

const isSameChoice = (one: DeliveryDate, other: DeliveryDate) =>
  one.date === other.date &&
  one.isPriorityOption === other.isPriorityOption &&
  one.isGuaranteedOption === other.isGuaranteedOption;

/**
 * The dates that a supplier offers now, with one of them chosen. They load again each time the owner comes back to the
 * screen.
 */
export const useOfferedDates = ({ merchantId, listed, areListedOld = false, hasExistingOrder, reservation }: Offer) => {
  const [dates, setDates] = useState(listed ?? none);
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const modifiers = useGetDeliveryFeeModifiers({ availableDeliveryDates: dates });

  const last = useRef(listed ?? none);
  const offer = (fetched: Dates) => {
    last.current = fetched;
    const offered = getOfferedDates(fetched, { modifiers, hasExistingOrder, reservation });
    const chosen = dates.find(({ selected }) => selected);
    const isStillThere = chosen && offered.some((date) => isAvailable(date.status) && isSameChoice(date, chosen));
    setDates(isStillThere ? offered.map((date) => ({ ...date, selected: isSameChoice(date, chosen) })) : offered);
  };
  const show = (fetched: Dates) => {
    offer(fetched);
    setStatus('loaded');
  };
  const { refetchDeliveryDays } = useGetDeliveryDates({
    handleOnCompleGetDeliveryDate: show,
    handleOnErrorGetDeliveryDate: () => {
      // Show the dates that were loaded before. `offer` checks them again, because one may have passed since then.
      if (last.current.length) offer(last.current);
      setStatus('failed');
    },
  });
  const load = () => {
    if (!merchantId) return;
    setStatus('loading');
    refetchDeliveryDays({ variables: { merchant_id: merchantId } });
  };
  useEffect(() => {
    if (listed) show(listed);
    else setDates(none);
    if (areListedOld || !listed) load();
  }, [merchantId]);
  useOwnerReturn(load);

  const select = (_: string, position?: number) =>
    setDates(dates.map((date) => ({ ...date, selected: date.position === position })));
  return { dates, status, load, select, modifiers };
};

/**
 * Returns 'over' if the chosen delivery date isn't offered any more, and 'repriced' if its fee has changed. In both
 * cases, the service would refuse the order.
 */
export const useChangedDay = ({
  merchantId = '',
  deliveryDatesData,
  hasExistingOrder = false,
  priorityFee = 0,
}: PaymentInProgress) => {
  const { dates, status } = useOfferedDates({
    merchantId,
    hasExistingOrder,
    listed: deliveryDatesData,
    areListedOld: true,
    reservation: null,
  });
  if (status !== 'loaded' || !dates.length) return undefined;
  const chosen = dates.find(({ selected }) => selected);
  if (!chosen) return 'over';
  return (chosen.priorityFee ?? 0) === priorityFee ? undefined : 'repriced';
};
