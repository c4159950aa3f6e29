import type { ReactNode } from 'react';

interface DisplayOutstandingBillsProps {
  testID: string;
  headerComponents?: () => ReactNode;
  footerComponents?: ReactNode;
  screenName?: string;
  billingDays?: readonly string[];
  calculatingLimits?: boolean;
}

/** The bills that are to be paid, as the body of a screen. */
export const DisplayOutstandingBills = (_props: DisplayOutstandingBillsProps) => null;
