interface OtherServicesProps {
  screenName?: string;
}

/** Tools of the store. */
export const OtherServices = (_props: OtherServicesProps) => null;
