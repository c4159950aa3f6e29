import type { StyleProp, ViewStyle } from 'react-native';

interface WalletDetailsProps {
  screenName?: string;
  /** Begins the test ids. */
  walletId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  isNewHomeScreen?: boolean;
  /** Coins alone without it. */
  showLedra?: boolean;
}

/** Coins and credit lines over a screen. It imports nothing of the home or the catalog, which show it. */
export const WalletDetails = (_props: WalletDetailsProps) => null;
