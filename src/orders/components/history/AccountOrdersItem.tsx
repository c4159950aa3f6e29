import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { ORDER_STATUSES } from '@/contract/orders';
import type { OrderMeta, OrderRecord } from '@/contract/records/order';
import { navigate } from '@/core/navigation';
import { parseJSONObjectString } from '@/core/values/json';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { navigateToRateMyDelivery } from '@/orders/components/openActivities';
import { StatusSign } from '@/orders/components/order/StatusSign';
import { historyTexts as texts } from '@/orders/historyTexts';
import { orderTexts } from '@/orders/orderTexts';
import { orderStatusDisplay } from '@/orders/rules/orderStatusDisplay';
import { parcelsTotalAndStatus } from '@/orders/rules/parcelsTotalAndStatus';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';
import { orderRows } from './orderRows';

const screenName = screenNames.orderHistory.Activity;

const open = (order: OrderRecord) => {
  setTTIStartTime({ key: storageKeys.TTI_START_INVOICE_ACTIVITY });
  navigate('AccountOrderDetails', { orderDetails: order });
};

const rate = ({ id, isAnswered, isPositive, parcels = [] }: OrderRecord) => {
  click_button({ parameters: { 'Button Name': 'RateOrderDelivered', current_screen_name: screenName } });
  const delivered = parcels.find(({ status }) => status === ORDER_STATUSES.DELIVERED);
  const order = { orderId: id, orderStatus: delivered?.status, referenceId: delivered?.reference_id };
  navigateToRateMyDelivery({ isAnswered, isPositive, order, screenName });
};

export const AccountOrdersItem = memo(({ order }: { order: OrderRecord }) => {
  const styles = useStyles();
  const theme = useTheme();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const summary = parcelsTotalAndStatus(order);
  const { name = texts.NO_STATUS, icon = 'check', iconBGColor, nameColor = 'textMid' } = summary.status;
  const { merchantName } = parseJSONObjectString<OrderMeta>(order.meta);
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => open(order)}
      {...getID(`order-${order.id}`)}
    >
      <StatusSign icon={icon} ground={iconBGColor} size={36} iconSize={16} />
      <View style={styles.body}>
        <Text style={styles.supplier}>{`${texts.ORDERED_FROM} ${merchantName || '...'}`}</Text>
        <Text style={[styles.status, { color: theme[nameColor as keyof Palette] as string }]}>{name}</Text>
        {orderRows(order, summary, isSimplified).map(({ label, value, isTotal, isDue }) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text
              style={[styles.value, isTotal && (isSimplified ? styles.plainTotal : styles.total), isDue && styles.due]}
              numberOfLines={2}
            >
              {value}
            </Text>
          </View>
        ))}
        {name === orderStatusDisplay.DELIVERED.name && (
          <LargeButton
            label={orderTexts.RATE_DELIVERY}
            onPress={() => rate(order)}
            buttonStyles={styles.rate}
            textStyles={styles.rateLabel}
          />
        )}
      </View>
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 8,
    padding: 12,
    backgroundColor: theme.surface,
  },
  body: { flex: 1 },
  supplier: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  status: { ...Typography.semiBoldText, ...TextSize.note, marginTop: 2, marginBottom: 6, textTransform: 'uppercase' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, paddingVertical: 2 },
  label: { ...Typography.regularText, ...TextSize.row, flexShrink: 0, color: theme.textLow },
  value: {
    ...Typography.regularText,
    ...TextSize.row,
    flex: 1,
    minWidth: '30%',
    textAlign: 'right',
    color: theme.textMid,
  },
  total: { ...Typography.boldText, color: theme.accentText },
  plainTotal: { ...Typography.boldText, color: theme.textHigh },
  due: { ...Typography.boldText, color: theme.accentText },
  rate: { minHeight: 44, marginTop: 8, backgroundColor: theme.highlight },
  rateLabel: { fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
