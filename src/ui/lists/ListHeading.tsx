import { Text } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const ListHeading = ({ title }: { title: string }) => (
  <Text style={useStyles().heading} accessibilityRole="header">
    {title}
  </Text>
);

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
}));
