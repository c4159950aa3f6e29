import type { StyleProp, ViewStyle } from 'react-native';

interface KalyoCardProps {
  containerStyles?: StyleProp<ViewStyle>;
  /** Store credit isn't offered where the card is shown. */
  showNotAvailable?: boolean;
}

/** The credit line for services. */
export const KalyoCard = (_props: KalyoCardProps) => null;
