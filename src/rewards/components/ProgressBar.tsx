import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { VoucherSource } from '@/contract/promotions';

export interface ProgressBarProps {
  source?: (typeof VoucherSource)[keyof typeof VoucherSource];
  progressPercentage?: number;
  /** What is missing, written out. A number of 0 or less hides the bar. */
  remaining?: string;
  progressBackgroundColor?: ColorValue;
  progressContainerColor?: ColorValue;
  progressBarHeight?: number;
  progressBarWidth?: number;
  showRemaining?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  remainingStyle?: StyleProp<TextStyle>;
  renderTopComponent?: (remaining: { text: string }) => ReactNode;
  /** Drawn in the filled part. */
  renderProgressIcon?: () => ReactNode;
  /** Drawn after the bar. */
  renderGoalComponent?: () => ReactNode;
}

/** How far a store has come towards a goal. */
export const ProgressBar = (_: ProgressBarProps) => null;
