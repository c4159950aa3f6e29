import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DayHeadingProps {
  day: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export const DayHeading = ({ day, style, testID }: DayHeadingProps) => (
  <Text style={[useStyles().day, style]} accessibilityRole="header" {...getID(testID)}>
    {day}
  </Text>
);

const useStyles = createStyles((theme) => ({
  day: {
    ...Typography.boldText,
    ...TextSize.row,
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 14,
    color: theme.textMid,
  },
}));
