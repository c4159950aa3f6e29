import { type StyleProp, Text, type TextStyle } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

/** The name of a field, above it. */
export const LabelHeader = ({ title, customStyle }: { title: string; customStyle?: StyleProp<TextStyle> }) => (
  <Text style={[useStyles(build).label, customStyle]}>{title}</Text>
);

const build = (theme: Palette) => ({
  label: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.mainText },
});
