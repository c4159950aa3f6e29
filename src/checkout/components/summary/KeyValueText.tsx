import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { confirmTexts } from '@/checkout/confirmTexts';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface KeyValueTextProps {
  keyText?: ReactNode;
  valueText?: ReactNode;
  keyStyles?: StyleProp<TextStyle>;
  valueStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  marginTop?: number;
}

/** A name at the left and its value at the right. */
export const KeyValueText = ({
  keyText = confirmTexts.SOMETHING,
  valueText = '',
  keyStyles,
  valueStyles,
  containerStyles,
  marginTop = 0,
}: KeyValueTextProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, { marginTop }, containerStyles]}>
      <Text style={[styles.key, keyStyles]}>{keyText}</Text>
      <Text style={[styles.value, valueStyles]}>{valueText}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenStart, gap: 12 },
  key: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.text, textAlign: 'right', color: theme.textHigh },
}));
