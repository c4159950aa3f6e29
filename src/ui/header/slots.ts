import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface CartButtonProps {
  showCartButton?: boolean;
  /** Without `showCartButton`: keeps the button's place with a see-through one. */
  transparent?: boolean;
  cartSize?: number;
  iconColor?: ColorValue;
  isBigCart?: boolean;
  isOutline?: boolean;
  textBackground?: ColorValue;
  textColor?: ColorValue;
  cartTextStyles?: StyleProp<TextStyle>;
  cartContainerStyles?: StyleProp<ViewStyle>;
  cartTestId?: string;
  screenName?: string;
  section?: string;
  onPressCartButton?: () => void;
}

declare module '@/core/feature' {
  interface Slots {
    /** The cart's total in the headers, which opens the cart. */
    CartButton: CartButtonProps;
  }
}
