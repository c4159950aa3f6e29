import { Text } from 'react-native';
import type { ActivitySection } from '@/orders/rules/activities/activityRows';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** The date over the activities of a day. */
export const ActivityListSectionItem = ({ item, itemID = '' }: { item: ActivitySection; itemID?: string }) => {
  const styles = useStyles();
  return (
    <Text style={styles.date} accessibilityRole="header" {...getID(itemID)}>
      {item.label}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  date: {
    ...Typography.boldText,
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 14,
    fontSize: 13,
    lineHeight: 18,
    color: theme.textLow,
  },
}));
