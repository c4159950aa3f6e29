import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

interface DisplayTopUpItemProps {
  imageSource?: string;
  heading: string;
  subHeading?: string;
  onTopUpPress: () => void;
  iconColor?: string;
  showServiceFee?: boolean;
  serviceFee?: number;
  /** One of `SERVICE_FEE_TYPES`. */
  serviceFeeType?: number;
  hasPadding?: boolean;
  useImageAsIs?: boolean;
  isQRPHCategory?: boolean;
  customTestID?: string;
  customLogoStyle?: StyleProp<ImageStyle>;
  customHeadingStyle?: StyleProp<TextStyle>;
  customSubHeadingStyle?: StyleProp<TextStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  noFeeTagStyle?: StyleProp<ViewStyle>;
}

/** A way to top up. */
export const DisplayTopUpItem = (_props: DisplayTopUpItemProps) => null;
