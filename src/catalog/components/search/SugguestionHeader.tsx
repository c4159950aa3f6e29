import { Text } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const SugguestionHeader = ({ title = '', hasMarginTop = false }: { title?: string; hasMarginTop?: boolean }) => {
  const styles = useStyles();
  return (
    <Text accessibilityRole="header" style={[styles.title, hasMarginTop && styles.apart]}>
      {title}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, paddingVertical: 4, color: theme.textHigh },
  apart: { marginTop: 16 },
}));
