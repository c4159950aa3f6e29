import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const LabelHeader = ({ title, customStyle }: { title: string; customStyle?: StyleProp<TextStyle> }) => (
  <Text style={[useStyles().label, customStyle]}>{title}</Text>
);

const useStyles = createStyles((theme) => ({
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.mainText },
}));
