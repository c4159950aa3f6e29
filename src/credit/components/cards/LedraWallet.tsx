interface LedraWalletProps {
  loading?: boolean;
  screenName?: string;
  ledraConfig?: {
    isEnabled?: boolean;
    isVudarurEnabled?: boolean;
    isDuriduEnabled?: boolean;
    vudarur?: number;
    duridu?: number;
  };
  billsInfo?: { hasOverDueBills?: boolean; billsAmount?: number };
}

/** Store credit in the pay tab. */
export const LedraWallet = (_props: LedraWalletProps) => null;
