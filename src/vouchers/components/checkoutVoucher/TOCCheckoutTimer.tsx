import { Fragment, useEffect, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { PromoTimer } from '@/contract/records/voucher';
import { getTimerValues } from '@/core/values/dates';
import { getPadStartDecimals } from '@/core/values/money';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TOCCheckoutTimerProps {
  promoTimer?: PromoTimer | null;
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
  timeCounterTextStyle?: StyleProp<TextStyle>;
}

const second = 1000;

/** The time until an offer ends, rounded up to whole seconds. */
export const TOCCheckoutTimer = ({
  promoTimer,
  label = '',
  containerStyle,
  labelStyle,
  separatorStyle,
  timeCounterTextStyle,
}: TOCCheckoutTimerProps) => {
  const styles = useStyles();
  const endTime = promoTimer?.endTime ?? 0;
  const [left, setLeft] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => {
      const remaining = Math.max(0, endTime + second - Date.now());
      if (remaining === 0) clearInterval(timer);
      setLeft(remaining);
    }, second);
    return () => clearInterval(timer);
  }, [endTime]);

  const { days, hours, minutes, seconds } = getTimerValues(Math.floor(left / second));
  const allHours = days * 24 + hours;
  const blocks = { ...(allHours > 0 && { h: allHours }), m: minutes, s: seconds };
  return (
    <View style={[styles.row, containerStyle]} accessibilityRole="timer">
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
      {Object.entries(blocks).map(([unit, value]) => (
        <Fragment key={unit}>
          <Text style={[styles.block, timeCounterTextStyle]}>
            {getPadStartDecimals(value)}
            {unit}
          </Text>
          {unit === 's' ? null : <Text style={[styles.separator, separatorStyle]}>:</Text>}
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.lightBGMid },
  separator: { ...Typography.boldText, ...TextSize.note, color: theme.lightBGMid },
  block: {
    ...Typography.boldText,
    minWidth: 30,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.tocCheckoutPromoPrimary,
    backgroundColor: theme.colorBGTextHigh,
  },
}));
