import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { PesoText } from '@/catalog/components/price/PesoText';
import { ButtonNames } from '@/contract/names/buttonNames';
import { dateFormats } from '@/core/values/dateFormats';
import { toUtcDate } from '@/core/values/dates';
import { ledraScreenTestIds } from '@/credit/testIds';
import { navigateToActivityDetails } from '@/orders/components/openActivities';
import type { ListedActivity } from '@/orders/rules/activities/activityRows';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface RecentTransactionProps {
  activity: ListedActivity;
  testID: string;
  screenName?: string;
}

/** One transaction of the store, with its amount. If a part must be paid on delivery, that amount is shown too. */
export const RecentTransaction = ({ activity, testID, screenName }: RecentTransactionProps) => {
  const styles = useStyles();
  const { id, category, order_id, user_reference_no, merchant_order_id, txn_date_time_ph: moment } = activity;
  const time = moment && [dateFormats.mmmmDdYyyy, dateFormats.hhmmA].map((format) => toUtcDate(moment, format));
  const open = () => {
    click_button({ parameters: { button_name: ButtonNames.SPECIFIC_ACTIVITY, current_screen_name: screenName } });
    navigateToActivityDetails({
      activityId: id,
      orderUUID: order_id,
      category,
      userReferenceNo: user_reference_no,
      merchantOrderId: merchant_order_id,
      isFromOrders: false,
    });
  };
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={open}
      accessibilityRole="button"
      {...getID(testID + ledraScreenTestIds.OUTSTANDING_BILLS.BODY)}
    >
      <View style={styles.words}>
        <Text style={styles.title} numberOfLines={2}>
          {activity.activityItemTitle}
        </Text>
        {time ? <Text style={styles.time}>{time.join(' · ')}</Text> : null}
      </View>
      <View style={styles.figures}>
        <PesoText amount={activity.amount} style={styles.amount} centavosStyle={styles.centavos} />
        {activity.due ? <Text style={styles.time}>{activity.due}</Text> : null}
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 12, minHeight: 64, paddingVertical: 12, paddingHorizontal: 12 },
  words: { flex: 1 },
  figures: { alignItems: 'flex-end', maxWidth: '50%' },
  title: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  time: { ...Typography.regularText, ...TextSize.note, marginTop: 2, color: theme.textLow },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  centavos: { fontSize: 10 },
}));
