import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

interface DisplayBankAccountProps {
  isLinked?: boolean;
  imageSource?: string;
  heading?: string;
  /** The masked number. */
  subHeading?: string;
  /** One of `BANK_ACCOUNT_STATES`. */
  status?: string;
  showIcon?: boolean;
  asHeading?: boolean;
  onBankAccountPress?: () => void;
  unlink?: boolean;
  asSelectableOption?: boolean;
  selected?: boolean;
  testID?: string;
  subHeadingStyle?: StyleProp<TextStyle>;
  customContainerStyles?: StyleProp<ViewStyle>;
  customImageStyles?: StyleProp<ViewStyle>;
  customLogoStyles?: StyleProp<ImageStyle>;
  rightContainerStyles?: StyleProp<ViewStyle>;
}

/** A bank, or an account that is linked. */
export const DisplayBankAccount = (_props: DisplayBankAccountProps) => null;
