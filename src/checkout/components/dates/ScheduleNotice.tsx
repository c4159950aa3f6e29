import { Text, View } from 'react-native';
import { dateTexts } from '@/checkout/dateTexts';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Tells the owner that the delivery dates may change. */
export const ScheduleNotice = () => {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <FAIcon icon={iconNames.CIRCLE_INFO} size={16} color={styles.words.color} />
      <Text style={styles.words}>{dateTexts.DELIVERY_SCHEDULE_MAY_CHANGE}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  notice: { ...Containers.rowStartStart, gap: 8 },
  words: { ...Typography.regularText, ...TextSize.note, flex: 1, color: theme.textLow },
}));
