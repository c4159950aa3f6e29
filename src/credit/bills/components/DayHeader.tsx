import { Text } from 'react-native';
import { getDayOfTheWeek, toFullDate } from '@/core/values/dates';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Stands over the transactions of one day. */
export const DayHeader = ({ date }: { date: string }) => (
  <Text style={useStyles().day}>{`${getDayOfTheWeek(date)}, ${toFullDate(date)}`}</Text>
);

const useStyles = createStyles((theme) => ({
  day: { ...Typography.boldText, paddingTop: 16, fontSize: 15, lineHeight: 24, color: theme.textHigh },
}));
