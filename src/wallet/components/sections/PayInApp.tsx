interface PayInAppProps {
  screenName?: string;
  showSeparator?: boolean;
  /** Store credit or the wallet; empty in the pay tab. */
  source?: string;
  title?: string;
}

/** What can be paid in the app. */
export const PayInApp = (_props: PayInAppProps) => null;
