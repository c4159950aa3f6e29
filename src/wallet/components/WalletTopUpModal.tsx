interface WalletTopUpModalProps {
  showTopUpModal: boolean;
  setShowTopUpModal: (isShown: boolean) => void;
  /** What they were for, in events. */
  category?: string;
}

/** There are too few coins to go on. */
export const WalletTopUpModal = (_props: WalletTopUpModalProps) => null;
