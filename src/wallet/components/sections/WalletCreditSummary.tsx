interface WalletCreditSummaryProps {
  /** The store can't have credit for services. */
  showNotAvailable?: boolean;
}

/** The store's coins beside its credit for services. */
export const WalletCreditSummary = (_props: WalletCreditSummaryProps) => null;
