import { Text, View } from 'react-native';
import { PesoText } from '@/catalog/components/price/PesoText';
import { paymentTexts } from '@/checkout/paymentTexts';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS, type PaymentMethod } from '@/contract/payments';
import type { OrderMeta, OrderRecord, ParcelRecord } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { parseJSONObjectString } from '@/core/values/json';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { orderTexts as texts } from '@/orders/orderTexts';
import { parcelFigures } from '@/orders/rules/parcelFigures';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderAmountRefundUpdatedCard } from './OrderAmountRefundUpdatedCard';
import { PaymentBreakdownRow } from './PaymentBreakdownRow';

const sources = {
  [PAYMENT_METHODS.COD]: paymentTexts.CASH_ON_DELIVERY,
  [PAYMENT_METHODS.TOKARA]: appStrings.BRIVO_WALLET,
  [PAYMENT_METHODS.LEDRA]: appStrings.LEDRA,
  [PAYMENT_METHODS.CARD]: texts.CARD,
} satisfies Record<PaymentMethod, string>;

const paidLabel = (status: string | undefined, source: string) => {
  if (isOrderParcelCancelled(status)) return texts.RETURNED_TO(source);
  return status === ORDER_STATUSES.PAYMENT_PENDING ? texts.PAYING_WITH(source) : texts.PAID_WITH(source);
};

interface PaymentBreakdownProps {
  order: OrderRecord;
  parcel: ParcelRecord;
  /** True if the order is from the shop of the app's maker. */
  isZentaro?: boolean;
  /** The date, already formatted. */
  requestedDeliveryDate?: string;
  testID?: string;
}

/** The costs of a parcel, how it is paid, and how much the rider has to collect. */
export const PaymentBreakdown = ({
  order,
  parcel,
  isZentaro,
  requestedDeliveryDate,
  testID,
}: PaymentBreakdownProps) => {
  const styles = useStyles();
  const { shippingFeeName } = useGetDeliveryFee({ merchant_id: parcel.merchant_id });
  const { status, payment, delivery_charges, priority_fee, meta } = parcel;
  const method = payment?.method ?? PAYMENT_METHODS.COD;
  const { goods, savings, paid, atTheDoor, paymentFee, refund } = parcelFigures(parcel, order);
  const isCancelled = isOrderParcelCancelled(status);
  const isByCard = method === PAYMENT_METHODS.CARD;
  const source = sources[method];
  const coins = isCancelled ? 0 : toNumber(parseJSONObjectString<OrderMeta>(meta).rebate);
  const fees: [string, unknown][] = isCancelled
    ? []
    : [
        [shippingFeeName, delivery_charges],
        [texts.PRIORITY_FEE, priority_fee],
      ];
  return (
    <View {...getID(testID)}>
      <Text style={styles.title}>{texts.PAYMENT_BREAKDOWN}</Text>
      <PaymentBreakdownRow label={texts.GOODS} value={getFormattedPesos(goods)} />
      {fees.map(
        ([label, fee]) =>
          toNumber(fee) > 0 && <PaymentBreakdownRow key={label} label={label} value={getFormattedPesos(fee)} />,
      )}
      {savings > 0 && (
        <PaymentBreakdownRow
          label={texts.TOTAL_NET_SAVINGS}
          subText={isCancelled ? undefined : texts.ANG_SAVINGS_MO_AY_NABAWAS_NA_SA_AMOUNT_DUE}
          value={getFormattedPesos(-savings)}
          tone="good"
        />
      )}
      {/* If a cancelled order was paid by card, leave out this row. The notice below shows the refund. */}
      {paid > 0 && !(isCancelled && isByCard) && (
        <PaymentBreakdownRow
          label={paidLabel(status, source)}
          subText={paymentFee > 0 && !isCancelled ? paymentTexts.FEE_BESIDE(getFormattedPesos(paymentFee)) : undefined}
          value={getFormattedPesos(isCancelled ? paid : -paid)}
          icon={method === PAYMENT_METHODS.TOKARA ? method : undefined}
          isZentaro={isZentaro}
        />
      )}
      {refund > 0 && <OrderAmountRefundUpdatedCard updatedRefundAmount={refund} isFullRefund={isCancelled} />}
      {atTheDoor > 0 && (
        <View style={styles.due}>
          <View style={styles.words}>
            <Text style={styles.dueLabel}>{appStrings.AMOUNT_DUE}</Text>
            <Text style={styles.dueNote}>{texts.INCLUSIVE_OF_AT_IF_APPLICABLE}</Text>
          </View>
          <PesoText amount={getFormattedPesos(atTheDoor)} style={styles.dueAmount} centavosStyle={styles.centavos} />
        </View>
      )}
      {requestedDeliveryDate && !isCancelled ? (
        <PaymentBreakdownRow label={texts.DELIVERY_DATE} value={requestedDeliveryDate} />
      ) : null}
      {coins > 0 && (
        <PaymentBreakdownRow label={appStrings.TOTAL_TOKARA_EARNED} value={getFormattedPesos(coins)} tone="coins" />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 4, color: theme.textHigh },
  due: {
    ...Containers.rowBetweenCenter,
    gap: 12,
    marginVertical: 8,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  dueLabel: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  dueNote: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  dueAmount: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  centavos: { fontSize: 13 },
}));
