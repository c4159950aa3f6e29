import type { ReactNode } from 'react';
import {
  type ColorValue,
  type StyleProp,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { isMainPageSource } from '@/goods/rules/deals/kinds';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

type Source = (typeof VoucherSource)[keyof typeof VoucherSource];

export interface ProgressBarProps {
  source?: Source;
  progressPercentage?: number;
  /** The text about what the store still needs. If it is empty or "0", there is no bar. */
  remaining?: string;
  progressBackgroundColor?: ColorValue;
  progressContainerColor?: ColorValue;
  progressBarHeight?: number;
  progressBarWidth?: number;
  showRemaining?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  remainingStyle?: StyleProp<TextStyle>;
  renderTopComponent?: (remaining: { text: string }) => ReactNode;
  /** Drawn in the filled part of the bar. */
  renderProgressIcon?: () => ReactNode;
  /** Drawn below the bar. */
  renderGoalComponent?: () => ReactNode;
}

const { NEAREST, ALL, DETAILS, MY_LOYALTY_STATUS, CART, PRODUCT, NO_CART, HOME } = VoucherSource;
const inWideCards: readonly Source[] = [NEAREST, ALL, DETAILS, MY_LOYALTY_STATUS];
const inSmallCards: readonly Source[] = [CART, PRODUCT];

const trackWidth = (source: Source, windowWidth: number, ownWidth = windowWidth) => {
  if (inWideCards.includes(source)) return '100%';
  const width = source === NO_CART ? windowWidth / 1.2 : ownWidth;
  return width * (inSmallCards.includes(source) || isMainPageSource(source) ? 0.4 : 0.6);
};

/** The store's progress towards a goal. */
export const ProgressBar = ({
  source = HOME,
  progressPercentage = 0,
  remaining,
  progressBackgroundColor,
  progressContainerColor,
  progressBarHeight = 8,
  progressBarWidth,
  showRemaining = true,
  containerStyle,
  remainingStyle,
  renderTopComponent,
  renderProgressIcon,
  renderGoalComponent,
}: ProgressBarProps) => {
  const styles = useStyles();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const width = trackWidth(source, useWindowDimensions().width, progressBarWidth);
  // `Number` turns an empty text into 0, so the bar is hidden. It turns words into NaN, so the bar is shown.
  if (Number(remaining) <= 0) return null;

  const percentage = Math.min(100, Math.max(0, progressPercentage || 0));
  const backgroundColor = isSimplified
    ? styles.simplified.color
    : (progressContainerColor ?? styles.fill.backgroundColor);
  return (
    <View style={containerStyle}>
      {renderTopComponent?.({ text: String(remaining ?? '') })}
      <View
        style={[
          styles.track,
          { width, height: progressBarHeight },
          progressBackgroundColor !== undefined && { backgroundColor: progressBackgroundColor },
        ]}
        accessible
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(percentage)}
      >
        <View style={[styles.fill, { width: `${percentage}%`, height: progressBarHeight, backgroundColor }]}>
          {renderProgressIcon?.()}
        </View>
      </View>
      {showRemaining && Boolean(remaining) && (
        <Text style={[styles.remaining, { width }, remainingStyle]}>{remaining}</Text>
      )}
      {renderGoalComponent?.()}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  track: { borderRadius: 4, backgroundColor: theme.accentBG },
  fill: { borderRadius: 4, backgroundColor: theme.accentBase },
  simplified: { color: theme.primaryBase },
  remaining: { ...Typography.semiBoldText, ...TextSize.note, color: theme.lightBGHighlight },
}));
