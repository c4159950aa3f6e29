import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PaySupplier } from '@/contract/records/supplier';

interface PayAtSuppliersProps {
  screenName?: string;
  popularSuppliers?: readonly PaySupplier[];
  outboundSuppliers?: readonly PaySupplier[];
  loading?: boolean;
  title?: string;
  /** The locked card alone, with a tag in place of its button. */
  showTag?: boolean;
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  customTextContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
  showSeparator?: boolean;
}

/** Suppliers outside the app that can be paid. It imports nothing of the home or the catalog, which show it. */
export const PayAtSuppliers = (_props: PayAtSuppliersProps) => null;
