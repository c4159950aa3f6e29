import type { ActivitySection } from '@/orders/rules/activities/activityRows';
import { DayHeading } from '@/ui/lists/DayHeading';

/** The date above the activities of one day. */
export const ActivityListSectionItem = ({ item, itemID }: { item: ActivitySection; itemID?: string }) => (
  <DayHeading day={item.label} style={styles.day} testID={itemID} />
);

// Less space than usual, because the cards already have space around them.
const styles = { day: { paddingTop: 8, paddingBottom: 8 } };
