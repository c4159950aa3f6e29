import type { StyleProp, ViewStyle } from 'react-native';

interface CategoryIconProps {
  /** The address of an SVG file. */
  path: string;
  iconContainer?: StyleProp<ViewStyle>;
  iconWidth?: number;
  iconHeight?: number;
  updateColor?: boolean;
}

/** The drawing of a way to top up, in the colours of the theme. */
export const CategoryIcon = (_props: CategoryIconProps) => null;
