import { Text } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The heading over a list of customers. */
export const SukiListHeader = ({ headerTitle = '', showHeader = false }) => {
  const styles = useStyles();
  return showHeader ? (
    <Text style={styles.heading} accessibilityRole="header">
      {headerTitle}
    </Text>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...{ paddingHorizontal: 14, paddingTop: 16, paddingBottom: 8, fontSize: 15, lineHeight: 24 },
    ...{ borderBottomWidth: 1, borderBottomColor: theme.borderTertiary, color: theme.textHigh },
  },
}));
