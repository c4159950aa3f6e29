import { toShortDate } from '@/core/values/dates';
import { DayHeading } from '@/ui/lists/DayHeading';

export const DayHeader = ({ date }: { date: string }) => <DayHeading day={toShortDate(date)} style={styles.day} />;

const styles = { day: { paddingHorizontal: 0 } };
