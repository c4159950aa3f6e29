import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { myCartSlice } from '@/cart/state/myCartSlice';
import type { DELIVERY_RESERVATION_NUDGE_MODES } from '@/checkout/rules/dates/deliveryDateConstants';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { DeliveryDateReservationNudge } from './DeliveryDateReservationNudge';

export interface DeliveryDateReservationNudgeProps {
  /** Any press on it. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  leftContentStyles?: StyleProp<ViewStyle>;
  mode?: (typeof DELIVERY_RESERVATION_NUDGE_MODES)[keyof typeof DELIVERY_RESERVATION_NUDGE_MODES];
  screenName?: string;
  /** Shows only a date that is reserved with this supplier. */
  merchantID?: string;
  customListID?: string;
}

/** The delivery date that is reserved, and until when. Draws nothing without one, or while a checkout voucher runs. */
export const DeliveryDateReservationNudgeWrapper = ({ merchantID, ...nudge }: DeliveryDateReservationNudgeProps) => {
  const reservation = useSelector(myCartSlice.selectors.reservedDeliveryDates);
  const hasVoucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher) !== null;
  if (hasVoucher || !reservation?.merchantID) return null;
  if (merchantID && merchantID !== reservation.merchantID) return null;
  return <DeliveryDateReservationNudge {...nudge} reservedDeliveryDates={reservation} />;
};
