import { type ReactNode, useEffect } from 'react';
import { AppState, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { serviceNow } from '@/core/serviceClock';
import { getTimerValues, getUtcTime } from '@/core/values/dates';
import { getPadStartDecimals } from '@/core/values/money';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface FlashSaleTimerProps {
  timerLabel?: string;
  /** The products on sale. The countdown shows the time until the first product's sale ends. */
  products?: readonly ProductRecord[];
  /** The end of the countdown, if the first product has no end time. */
  targetDateTime?: string;
  /** True for the early-morning deals. When their countdown ends, the timer sends `SEVEN_AM_DEALS_ENDED`. */
  isSevenAmDeals?: boolean;
  timerID?: string;
  timerStyle?: StyleProp<ViewStyle>;
  timerLabelStyle?: StyleProp<TextStyle>;
  timerTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

const tellEnded = () => emitAppEvent(appEventChannels.SEVEN_AM_DEALS_ENDED);

/** The time until a sale ends. Seconds are shown only on the last day. */
export const FlashSaleTimer = ({
  timerLabel = texts.ENDS_IN,
  products,
  targetDateTime = '',
  isSevenAmDeals = false,
  timerID,
  timerStyle,
  timerLabelStyle,
  timerTextStyle,
  children,
}: FlashSaleTimerProps) => {
  const styles = useStyles();
  const end = products?.[0]?.promoData?.display_end_time || targetDateTime;
  const left = useCountdown(end, isSevenAmDeals ? tellEnded : undefined);
  useEffect(() => {
    if (!isSevenAmDeals || !end) return;
    const { remove } = AppState.addEventListener('change', (state) => {
      if (state === 'active' && getUtcTime(end) <= serviceNow()) tellEnded();
    });
    return remove;
  }, [isSevenAmDeals, end]);

  const { days, hours, minutes, seconds } = getTimerValues(left);
  const blocks = { ...(days && { d: days }), h: hours, m: minutes, ...(!days && { s: seconds }) };
  return (
    <View style={[styles.pill, timerStyle]} accessibilityRole="timer" {...getID(timerID)}>
      <Text style={[styles.label, timerLabelStyle]}>{timerLabel}</Text>
      {Object.entries(blocks).map(([unit, value]) => (
        <Text key={unit} style={[styles.block, unit === 'm' && styles.minutes, timerTextStyle]}>
          {getPadStartDecimals(value)}
          {unit}
        </Text>
      ))}
      {children}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    maxHeight: 24,
    marginVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.surface,
  },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  block: {
    ...Typography.boldText,
    minWidth: 36,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.colorBGTextHigh,
    backgroundColor: theme.negativeDark,
    overflow: 'hidden',
  },
  minutes: { minWidth: 42 },
}));
