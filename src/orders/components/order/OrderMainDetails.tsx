import { Text, View } from 'react-native';
import { PesoText } from '@/catalog/components/price/PesoText';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import type { OrderStatusDisplay } from '@/contract/records/order';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderTexts as texts } from '@/orders/orderTexts';
import { orderStatusDisplay } from '@/orders/rules/orderStatusDisplay';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { StatusSign } from './StatusSign';

interface OrderMainDetailsProps {
  /** The order's own id. The owner sees it until the supplier gives the order a number. */
  orderId?: string;
  referenceId?: string;
  /** Dates, already formatted. */
  dateCreated?: string;
  orderDeliveryDate?: string;
  cancellationDate?: string;
  /** The amount without the delivery fee. */
  totalAmount?: number;
  /** The amount without the delivery fee, for a parcel that is delivered again. */
  finalAmount?: number;
  deliveryCharges?: number;
  status?: OrderStatusDisplay;
  /** The parcel's status as the service sends it. */
  parcelStatus?: string;
  testID?: string;
}

const { CANCELLED, PAYMENT_PENDING, DELIVERED, REDELIVER } = orderStatusDisplay;

/** The order's number. An order without a number shows its id instead, with a text about its progress. */
const namesOf = ({ referenceId, orderId = '', status }: OrderMainDetailsProps) => {
  const trackingId = `${texts.TRACKING_ID}: ${orderId}`;
  if (referenceId) return [texts.ORDER_NUMBER + referenceId];
  if (status?.name === CANCELLED.name) return [trackingId];
  return [status?.name === PAYMENT_PENDING.name ? texts.ORDER_IS_PROCESSING : texts.ORDER_PENDING, trackingId];
};

const datesOf = ({ status, dateCreated, orderDeliveryDate, cancellationDate }: OrderMainDetailsProps) =>
  [
    [texts.DATE_ORDERED, dateCreated],
    [texts.DATE_DELIVERED, status?.name === DELIVERED.name && orderDeliveryDate],
    [texts.NEW_DELIVERY_DATE, status?.name === REDELIVER.name && orderDeliveryDate],
    [texts.DATE_CANCELLED, cancellationDate],
  ].flatMap(([label, date]) => (date ? `${label} ${date}` : []));

/** The top of an order's screen: the state, the number, the dates and the total. */
export const OrderMainDetails = (props: OrderMainDetailsProps) => {
  const styles = useStyles();
  const { status = {}, totalAmount = 0, finalAmount = 0, deliveryCharges = 0, parcelStatus, testID } = props;
  const [name, ...others] = namesOf(props);
  const amount = sum([
    status.name === REDELIVER.name ? finalAmount : totalAmount,
    isOrderParcelCancelled(parcelStatus) ? 0 : deliveryCharges,
  ]);
  return (
    <View style={styles.row} {...getID(testID)}>
      <StatusSign
        icon={status.mainDetailsIcon ?? status.orderStatusIcon}
        ground={status.orderStatusIconBG ?? status.iconBGColor}
        size={36}
        iconSize={15}
      />
      <View style={[styles.words, { minWidth: scaledWithText(90) }]}>
        <Text style={styles.name}>{name}</Text>
        {[...others, ...datesOf(props)].map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      <PesoText amount={getFormattedPesos(amount)} style={styles.amount} centavosStyle={styles.centavos} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, flexWrap: 'wrap', columnGap: 12 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  line: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.boldText, ...TextSize.title, marginLeft: 'auto', color: theme.accentDefault },
  centavos: { fontSize: 11 },
}));
