import type { CreditLineTile } from '@/credit/rules/content/dashboard';

interface LedraLimitProps {
  type: CreditLineTile;
  amount?: number;
  maxLimit?: number;
  isLocked?: boolean;
  isLockedTemporarily?: boolean;
  testID: string;
  /** Two stand side by side. */
  hasTwoLimits?: boolean;
  isVisible?: boolean;
  screenName?: string;
  loading?: boolean;
  displayMaxLimit?: boolean;
}

/** What is left of a credit line. */
export const LedraLimit = (_props: LedraLimitProps) => null;
