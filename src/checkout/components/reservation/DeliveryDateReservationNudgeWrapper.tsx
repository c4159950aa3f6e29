import type { StyleProp, ViewStyle } from 'react-native';
import type { DELIVERY_RESERVATION_NUDGE_MODES } from '@/checkout/rules/deliveryDateConstants';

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

/** The delivery date that is reserved, and until when. Draws nothing without one. */
export const DeliveryDateReservationNudgeWrapper = (_: DeliveryDateReservationNudgeProps) => null;
