interface QuickEservicesProps {
  screenName: string;
}

/** Services that can be sold right from the home of the shop. */
export const QuickEservices = (_props: QuickEservicesProps) => null;
