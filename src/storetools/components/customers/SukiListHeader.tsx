import { View } from 'react-native';
import { ListHeading } from '@/ui/lists/ListHeading';
import { createStyles } from '@/ui/theme/createStyles';

/** The heading over a list of customers, or of what one of them owes. */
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
