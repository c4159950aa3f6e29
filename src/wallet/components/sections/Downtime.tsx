import type { StyleProp, ViewStyle } from 'react-native';

interface DowntimeProps {
  title?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** Suppliers can’t be paid for the moment. */
export const Downtime = (_props: DowntimeProps) => null;
