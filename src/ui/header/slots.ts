import type { PropsWithChildren, ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface CartButtonProps {
  showCartButton?: boolean;
  /** If `showCartButton` is false, this leaves an empty space as large as the cart's button. */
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
    /** A button that shows the cart's total and opens the cart. */
    CartButton: CartButtonProps;
    /** Calls its child with the number of unread messages, and draws the result. */
    UnreadMessages: { children: (count: number) => ReactNode };
    /** A notice that appears when prices may be old. */
    ProductUpdatePopUp: object;
    /** The store's name and tier, under the header of account screens. */
    AccountDetails: { loyaltyStatus?: object | null; screenName?: string };
    /** A background in the colours of the store's tier. */
    TierGradient: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;
  }
}
