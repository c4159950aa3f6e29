import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { dispatch } from '@/core/state/store';
import { DELIVERY_DATE_RESERVATION_DATA } from '@/goods/rules/deliveryDateConstants';
import { myCartSlice, removeReservedDeliveryDate } from '@/goods/state/myCartSlice';

const { DELIVERY_DATE_RESERVATION_EXPIRED, DELIVERY_DATE_RESERVATION_URGENT } = appEventChannels;

/**
 * Ends the reservation when its time is over. Shortly before, it emits an event, so that the app can warn the owner.
 */
export const useReservationClock = () => {
  const reservation = useSelector(myCartSlice.selectors.reservedDeliveryDates);
  useEffect(() => {
    const end = Number(reservation?.endTime);
    if (!end || !Number(reservation?.startTime)) return;
    const at = (moment: number, act: () => void) => setTimeout(act, Math.max(0, moment - Date.now()));
    const warning = at(end - DELIVERY_DATE_RESERVATION_DATA.showUrgencyModal, () => {
      if (Date.now() < end) emitAppEvent(DELIVERY_DATE_RESERVATION_URGENT);
    });
    const expiry = at(end, () => {
      dispatch(removeReservedDeliveryDate());
      emitAppEvent(DELIVERY_DATE_RESERVATION_EXPIRED, reservation?.merchantID);
    });
    return () => {
      clearTimeout(warning);
      clearTimeout(expiry);
    };
  }, [reservation]);
  return reservation;
};
