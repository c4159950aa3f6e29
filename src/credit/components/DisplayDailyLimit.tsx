interface DisplayDailyLimitProps {
  dailyLimit?: number | null;
  overallLimit?: number;
  loading?: boolean;
}

/** What is left of today's credit. */
export const DisplayDailyLimit = (_props: DisplayDailyLimitProps) => null;
