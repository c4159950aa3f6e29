import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { CashLoanConfiguration } from '@/contract/records/credit';

interface RimboProps {
  cashLoanInfo?: CashLoanConfiguration;
  onPress?: () => void;
  renderTag?: (text: string) => ReactNode;
  showTag?: boolean;
  title?: string;
  imageSize?: number;
  containerStyles?: StyleProp<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** The cash loan. */
export const Rimbo = (_props: RimboProps) => null;
