import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { generateMinimumQuantityLabel } from '@/goods/rules/products/items';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MinOrderQuantityNudgeProps {
  minQty?: number;
  excalmationStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const MinOrderQuantityNudge = ({
  minQty,
  excalmationStyle,
  labelStyle,
  containerStyle,
}: MinOrderQuantityNudgeProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={[styles.mark, excalmationStyle]}>{appStrings.EXCLAMATION_MIN}</Text>
      <Text style={[styles.label, labelStyle]}>{generateMinimumQuantityLabel(minQty)}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 4 },
  mark: { ...Typography.boldText, ...TextSize.note, color: theme.textLow },
  label: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, color: theme.textLow },
}));
