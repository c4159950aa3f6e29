import type { ActivitySection } from '@/orders/rules/activities/activityRows';
import { DayHeading } from '@/ui/lists/DayHeading';

/** The date over the activities of a day. */
export const ActivityListSectionItem = ({ item, itemID }: { item: ActivitySection; itemID?: string }) => (
  <DayHeading day={item.label} style={styles.day} testID={itemID} />
);

// The cards keep a distance of their own.
const styles = { day: { paddingTop: 8, paddingBottom: 8 } };
