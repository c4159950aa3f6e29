import { Text, View } from 'react-native';
import { click_activity_card, click_activity_cta } from '@/analytics/events/engagement';
import { click_button } from '@/analytics/events/popups';
import { PesoText } from '@/catalog/components/price/PesoText';
import { iconNames } from '@/contract/names/iconNames';
import { ORDER_STATUSES } from '@/contract/orders';
import { STATUS_TYPES } from '@/contract/transactions';
import { push } from '@/core/navigation';
import { useFocusCheck } from '@/core/screenFocus';
import { activityTexts as texts } from '@/orders/activityTexts';
import { navigateToActivityDetails, navigateToRateMyDelivery } from '@/orders/components/openActivities';
import { isOrder } from '@/orders/rules/activities/activityCard';
import type { ListedActivity } from '@/orders/rules/activities/activityRows';
import { ORDER_FEEDBACK_DELIVERED_BTN_NAME } from '@/orders/rules/orderFeedbackConstants';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ActivitiesListItemProps {
  item: ListedActivity;
  /** The position in the list, for events. */
  index: number;
  itemID?: string;
  screenName?: string;
  onViewInvoice: (merchantOrderId: string) => void;
}

const open = ({ id, category, order_id, user_reference_no, merchant_order_id, app_status }: ListedActivity) =>
  navigateToActivityDetails({
    activityId: id,
    category,
    orderUUID: order_id,
    userReferenceNo: user_reference_no,
    merchantOrderId: merchant_order_id,
    status: app_status,
    isFromOrders: false,
    navigate: push,
  });

const rate = ({ is_answered, is_positive, app_status, order_id, user_reference_no }: ListedActivity) =>
  navigateToRateMyDelivery({
    isAnswered: is_answered,
    isPositive: is_positive,
    order: {
      orderId: order_id,
      orderStatus: app_status,
      referenceId: user_reference_no,
    },
  });

/** The card of one activity: something that the store has ordered, paid or received. */
export const ActivitiesListItem = ({
  item,
  index,
  itemID = '',
  screenName = '',
  onViewInvoice,
}: ActivitiesListItemProps) => {
  const styles = useStyles();
  const { activityItemTitle, activityMap, time, amount, due, statusText, merchant_order_id } = item;
  const isFocused = useFocusCheck();
  const onItemPressed = () => {
    // Ignore the second of two quick taps, because it would open the activity again.
    if (!isFocused()) return;
    click_activity_card({ parameters: { position: index, id: item.id, current_screen_name: screenName } });
    open(item);
  };
  const onCTAPressed = () => {
    const place = { current_screen_name: screenName };
    click_activity_cta({
      parameters: { position: index, button_name: texts.RATE_MY_DELIVERY_CAPITAL, id: item.id, ...place },
    });
    click_button({ parameters: { 'Button Name': ORDER_FEEDBACK_DELIVERED_BTN_NAME, ...place } });
    rate(item);
  };
  return (
    <View style={styles.card}>
      <TouchableOpacity
        style={styles.body}
        activeOpacity={0.8}
        onPress={onItemPressed}
        accessibilityRole="button"
        {...getID(itemID)}
      >
        <View style={styles.words}>
          <Text style={styles.title}>{activityItemTitle}</Text>
          {activityMap ? <Text style={styles.line}>{activityMap.trim()}</Text> : null}
          <Text style={styles.time}>{time}</Text>
        </View>
        <View style={styles.figures}>
          <PesoText amount={amount} style={styles.amount} centavosStyle={styles.centavos} />
          {due ? <Text style={styles.due}>{due}</Text> : null}
          {statusText ? <StatusChip {...item} /> : null}
        </View>
      </TouchableOpacity>
      {isOrder(item) && item.app_status === ORDER_STATUSES.DELIVERED && (
        <View style={styles.actions}>
          <ZTButton
            label={texts.RATE_MY_DELIVERY_CAPITAL}
            onPress={onCTAPressed}
            buttonStyles={styles.action}
            textStyles={styles.actionLabel}
            buttonTestID={`${itemID}-rate`}
          />
          {merchant_order_id ? (
            <ZTButton
              label={texts.VIEW_INVOICE}
              onPress={() => onViewInvoice(merchant_order_id)}
              buttonStyles={styles.action}
              textStyles={styles.actionLabel}
              buttonTestID={`${itemID}-invoice`}
            />
          ) : null}
        </View>
      )}
    </View>
  );
};

const StatusChip = ({ statusText, statusColor, statusBgColor, app_status }: ListedActivity) => {
  const styles = useStyles();
  const color = statusColor ?? styles.title.color;
  return (
    <View style={[styles.chip, { backgroundColor: statusBgColor ?? undefined }]}>
      {app_status === STATUS_TYPES.FAILED && <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={13} color={color} />}
      <Text style={[styles.status, { color }]}>{statusText}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), marginBottom: 8, marginHorizontal: 14, backgroundColor: theme.surface },
  body: { flexDirection: 'row', gap: 12, padding: 12 },
  words: { flex: 1 },
  title: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  line: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  time: { ...Typography.regularText, ...TextSize.note, marginTop: 4, color: theme.textLow },
  figures: { ...Containers.columnBetweenStart, alignItems: 'flex-end', maxWidth: '50%', gap: 6 },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  centavos: { fontSize: 10 },
  due: { ...Typography.regularText, ...TextSize.note, textAlign: 'right', color: theme.textMid },
  chip: { ...Containers.rowCenterCenter, gap: 4, paddingVertical: 2, paddingHorizontal: 10, borderRadius: 10 },
  status: { ...Typography.semiBoldText, ...TextSize.note },
  actions: {
    ...Containers.rowBetweenCenter,
    gap: 12,
    marginHorizontal: 12,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
  },
  action: { flexShrink: 1, justifyContent: 'center', minHeight: 44 },
  actionLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));
