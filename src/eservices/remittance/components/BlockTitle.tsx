import { Text } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const BlockTitle = ({ text }: { text: string }) => (
  <Text style={useStyles().title} accessibilityRole="header">
    {text}
  </Text>
);

const useStyles = createStyles((theme) => ({
  title: {
    ...Typography.boldText,
    paddingTop: 16,
    paddingBottom: 4,
    fontSize: 15,
    lineHeight: 24,
    color: theme.textHigh,
  },
}));
