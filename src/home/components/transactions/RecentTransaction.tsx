import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { PesoText } from '@/catalog/components/price/PesoText';
import { ButtonNames } from '@/contract/names/buttonNames';
import { dateFormats } from '@/core/values/dateFormats';
import { toUtcDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { ledraScreenTestIds } from '@/credit/testIds';
import { navigateToActivityDetails } from '@/orders/components/openers/openActivities';
import { getActivityTotalAmount, jsonParseAdditionalData } from '@/orders/rules/activities/activityCard';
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

/** One thing that was ordered, paid or received, with the cash that it took. */
export const RecentTransaction = ({ activity, testID, screenName }: RecentTransactionProps) => {
  const styles = useStyles();
  const { id, category, user_reference_no, merchant_order_id, total_amount_paid, txn_date_time_ph: moment } = activity;
  const { order_id, delivery_charges, credits_to_use, points_to_use, card_payment } = jsonParseAdditionalData(activity);
  const cash = getActivityTotalAmount({
    deliveryCharges: delivery_charges,
    totalAmountPaid: total_amount_paid,
    ledraAmount: credits_to_use,
    tokaraAmount: points_to_use,
    creditCardPayment: card_payment,
  });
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
      <PesoText amount={getFormattedPesos(cash)} style={styles.amount} centavosStyle={styles.centavos} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 12, minHeight: 64, paddingVertical: 12, paddingHorizontal: 12 },
  words: { flex: 1 },
  title: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  time: { ...Typography.regularText, ...TextSize.note, marginTop: 2, color: theme.textLow },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  centavos: { fontSize: 10 },
}));
