import type { LoadingServices } from '@/wallet/rules/walletServices';

interface BrivoWalletProps {
  points?: number;
  loading?: LoadingServices;
  /** How the application for the store's own code stands; empty without one. */
  status?: string;
  isQRPHEnabled?: boolean;
  hasOverDueLedraBills?: boolean;
  /** A press asks anew for the coins, in place of opening them. */
  hasRefreshOption?: boolean;
  handleWalletRefresh?: () => void;
  screenName?: string;
}

/** The store's coins, with the ways to get more. */
export const BrivoWallet = (_props: BrivoWalletProps) => null;
