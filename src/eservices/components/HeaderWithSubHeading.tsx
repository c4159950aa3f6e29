interface HeaderWithSubHeadingProps {
  heading: string;
  subHeading: string;
  /** Parameters that the event of going back has besides its own. */
  otherBackClickParams?: Readonly<Record<string, unknown>>;
  testID?: string;
  screenName?: string;
}

/** The header of the screens on which a service is sold. */
export const HeaderWithSubHeading = (_props: HeaderWithSubHeadingProps) => null;
