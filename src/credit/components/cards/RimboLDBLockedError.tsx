interface RimboLDBLockedErrorProps {
  isVisible: boolean;
  screenName: string;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
}

/** Bills have to be paid before the next cash loan. */
export const RimboLDBLockedError = (_props: RimboLDBLockedErrorProps) => null;
