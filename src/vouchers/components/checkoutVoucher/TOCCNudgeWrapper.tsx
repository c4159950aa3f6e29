import type { StyleProp, ViewStyle } from 'react-native';

export interface TOCCNudgeWrapperProps {
  showCheckout?: boolean;
  /** Draws the pointer at the top right. */
  arrowUp?: boolean;
  primaryCTAText?: string;
  secondaryCTAText?: string;
  onTimerEnd?: () => void;
  screenName?: string;
  bannerName?: string;
  buttonName?: string;
  /** Shows only the voucher of this supplier. */
  merchantId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  bottomFooter?: boolean;
  forMytopItemList?: boolean;
  bannerTextNumLines?: number;
}

/** What the owner gets who checks out in time. Draws nothing without such a voucher. */
export const TOCCNudgeWrapper = (_: TOCCNudgeWrapperProps) => null;
