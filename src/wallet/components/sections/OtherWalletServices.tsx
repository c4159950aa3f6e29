import type { StyleProp, ViewStyle } from 'react-native';
import type { LoadingServices } from '@/wallet/rules/walletServices';

interface OtherWalletServicesProps {
  screenName?: string;
  showSeparator?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  otherInfo?: {
    /** Store credit or the wallet; empty in the pay tab. */
    source?: string;
    isLedraVisible?: boolean;
    vudarur_limit?: number;
    duridu_limit?: number;
    unPaid?: number;
    /** How the application for the store's own code stands. */
    status?: string;
    isQRPHEnabled?: boolean;
  };
  loadingState?: LoadingServices;
  title?: string;
}

/** What else the wallet or store credit offers. */
export const OtherWalletServices = (_props: OtherWalletServicesProps) => null;
