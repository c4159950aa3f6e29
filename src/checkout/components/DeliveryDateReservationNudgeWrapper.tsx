import { useSelector } from 'react-redux';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { DeliveryDateReservationNudge, type DeliveryDateReservationNudgeProps } from './DeliveryDateReservationNudge';

interface DeliveryDateReservationNudgeWrapperProps
  extends Omit<DeliveryDateReservationNudgeProps, 'reservedDeliveryDates'> {
  /** If this is set, the nudge shows only a date that is reserved with this supplier. */
  merchantID?: string;
}

/**
 * Shows the reserved delivery date and when its reservation ends. It is hidden while the voucher for a quick checkout
 * is offered.
 */
export const DeliveryDateReservationNudgeWrapper = ({
  merchantID,
  ...nudge
}: DeliveryDateReservationNudgeWrapperProps) => {
  const reservation = useSelector(myCartSlice.selectors.reservedDeliveryDates);
  const hasVoucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher) !== null;
  if (hasVoucher || !reservation?.merchantID) return null;
  if (merchantID && merchantID !== reservation.merchantID) return null;
  // The app may have been closed when the reservation ended.
  if (Number(reservation.endTime) && Number(reservation.endTime) <= Date.now()) return null;
  return <DeliveryDateReservationNudge {...nudge} reservedDeliveryDates={reservation} />;
};
