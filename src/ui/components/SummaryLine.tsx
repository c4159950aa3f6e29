import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SummaryLineProps {
  title?: string;
  description?: string;
  /** Leaves out the line under the row. */
  noLine?: boolean;
  largeText?: boolean;
  titleTextStyles?: StyleProp<TextStyle>;
  subTitleTextStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  lineStyles?: StyleProp<ViewStyle>;
  testId?: string;
}

export const SummaryLine = ({
  title = '',
  description = '',
  noLine = false,
  largeText = false,
  titleTextStyles,
  subTitleTextStyles,
  containerStyles,
  lineStyles,
  testId = '',
}: SummaryLineProps) => {
  const styles = useStyles();
  return (
    <View>
      <View style={[styles.row, containerStyles]}>
        <Text style={[styles.title, titleTextStyles]}>{title}</Text>
        <Text style={[styles.value, largeText && styles.large, subTitleTextStyles]} {...getID(testId)}>
          {description}
        </Text>
      </View>
      {noLine ? null : <View style={[styles.line, lineStyles]} />}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 10 },
  title: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, flex: 1, textAlign: 'right', color: theme.textHigh },
  large: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.accentText },
  line: { height: 1, backgroundColor: theme.borderTertiary },
}));
