import { View } from 'react-native';
import { ListHeading } from '@/ui/lists/ListHeading';
import { createStyles } from '@/ui/theme/createStyles';

/** The heading above a list of customers, or above a customer's debts. */
export const SukiListHeader = ({ headerTitle = '', showHeader = false }) => {
  const styles = useStyles();
  return showHeader ? (
    <View style={styles.line}>
      <ListHeading title={headerTitle} />
    </View>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  line: { borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
}));
