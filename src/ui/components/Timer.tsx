import { useState } from 'react';
import { type ColorValue, Text } from 'react-native';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { handleTimerFormat } from './timerFormat';

interface TimerProps {
  /** Called once, when the time has run out. */
  whenTimeout?: () => void;
  fontColor?: ColorValue;
}

const duration = 301;

/** Counts down five minutes. The time also runs while the owner is in another app. */
export const Timer = ({ whenTimeout, fontColor }: TimerProps) => {
  const theme = useTheme();
  const [deadline] = useState(() => Date.now() + duration * 1000);
  const left = Math.min(useCountdown(deadline, whenTimeout), duration - 1);
  const { minutes, seconds } = handleTimerFormat(left);
  return (
    <Text style={[style, { color: fontColor || (left ? theme.textLow : theme.mainText) }]} accessibilityRole="timer">
      {minutes}:{seconds}
    </Text>
  );
};

const style = {
  ...Typography.semiBoldText,
  fontSize: 14,
  textAlign: 'right',
  textAlignVertical: 'center',
  includeFontPadding: false,
  marginRight: 8,
} as const;
