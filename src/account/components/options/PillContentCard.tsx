import type { StyleProp, ViewStyle } from 'react-native';

export interface PillContentCardProps {
  /** Where it stands: chooses the card. */
  pillLocation?: string;
  onPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Points to the morning deals while they run. */
export const PillContentCard = (_: PillContentCardProps) => null;
