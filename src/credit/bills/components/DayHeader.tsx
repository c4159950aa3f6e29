import { toShortDate } from '@/core/values/dates';
import { DayHeading } from '@/ui/lists/DayHeading';

/** The heading above the transactions of one day. */
export const DayHeader = ({ date }: { date: string }) => <DayHeading day={toShortDate(date)} style={styles.day} />;

const styles = { day: { paddingHorizontal: 0 } };
