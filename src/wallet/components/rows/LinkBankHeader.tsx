interface LinkBankHeaderProps {
  areBanksLinked: boolean;
  handleUnlink?: () => void;
  isPayment?: boolean;
}

/** Stands over linked accounts, with the way to unlink one. */
export const LinkBankHeader = (_props: LinkBankHeaderProps) => null;
