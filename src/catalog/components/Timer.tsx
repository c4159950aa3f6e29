import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { texts } from '@/catalog/texts';
import { iconNames } from '@/contract/names/iconNames';
import { getPadStartDecimals } from '@/core/values/money';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

interface TimerProps {
  days?: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
  appTheme?: Palette;
  timerStyle?: StyleProp<ViewStyle>;
}

/** The countdown to the end of a list of offers. */
export const Timer = ({ days = 0, hours = 0, minutes = 0, seconds = 0, appTheme, timerStyle }: TimerProps) => {
  const activeTheme = useTheme();
  const styles = useStyles();
  const theme = appTheme ?? activeTheme;
  const blocks = [
    [days, texts.DAYS],
    [hours, texts.HR],
    [minutes, texts.MIN],
    [seconds, texts.SEC],
  ] as const;
  return (
    <View style={[styles.row, { backgroundColor: theme.surface }, timerStyle]} accessibilityRole="timer">
      <FAIcon icon={iconNames.STOPWATCH} size={30} color={theme.textPrimary} />
      <Text style={[styles.label, { color: theme.textMid }]}>{texts.ENDS_IN_DOTS}</Text>
      {blocks.map(([value, unit], index) => (
        <View key={unit} style={styles.block}>
          <Text style={[styles.number, { color: theme.textHigh }]}>
            {getPadStartDecimals(value)}
            {index < blocks.length - 1 ? ' :' : ''}
          </Text>
          <Text style={[styles.unit, { color: theme.textLow }]}>{unit}</Text>
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flexShrink: 1 },
  block: { alignItems: 'flex-start' },
  number: { ...Typography.boldText, fontSize: 18, lineHeight: 24, fontVariant: ['tabular-nums'] },
  unit: { ...Typography.regularText, fontSize: 10, lineHeight: 14 },
}));
