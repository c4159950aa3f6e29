import { Text, View } from 'react-native';
import { OrderTotal } from '@/checkout/components/confirm/OrderTotal';
import { SupplierLine } from '@/checkout/components/summary/SupplierLine';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { iconNames } from '@/contract/names/iconNames';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { getDisplayAmount, getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { getDeliveryFeeLabels } from '@/goods/rules/cart/deliveryFee';
import type { OrderFigures } from '@/goods/rules/cart/orderFigures';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { getPaymentMethod } from '@/goods/rules/cart/payloads/paymentMethod';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RowProps {
  label: string;
  value: string;
  /** Shown under the label. */
  note?: string | false;
  icon?: string;
  /** 'good' is a discount, and 'coins' are paid back after the delivery. */
  kind?: 'good' | 'coins';
  /** For a row without an icon. Its label then starts where the labels of rows with an icon start. */
  isIndented?: boolean;
}

const Row = ({ label, value, note, icon, kind, isIndented }: RowProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, isIndented && styles.indented]}>
      {icon && <FAIcon icon={icon} size={18} color={kind ? styles[kind].color : styles.label.color} />}
      {kind === 'coins' && <ZTIcons icon={illustrationNames.ZT_COIN} width={18} height={18} />}
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      <Text style={[styles.value, kind && styles[kind]]}>{value}</Text>
    </View>
  );
};

const ways = {
  [PAYMENT_METHODS.TOKARA]: { label: appStrings.BRIVO_WALLET, icon: 'wallet' },
  [PAYMENT_METHODS.LEDRA]: { label: appStrings.LEDRA, icon: iconNames.CALENDAR },
  [PAYMENT_METHODS.CARD]: { label: texts.CARD, icon: iconNames.CREDIT_CARD },
};

interface OrderToPayProps {
  order: MerchantOrderPayload;
  figures: OrderFigures;
  purchase: PaymentInProgress;
}

/** The final check of one supplier's order: when it comes, what it costs, and how it is paid. */
export const OrderToPay = ({ order, figures, purchase }: OrderToPayProps) => {
  const styles = useStyles();
  const { goods, deals, promo, fees, total, paymentFee, charged, atTheDoor } = figures;
  const { priorityFee = 0, selectedPayment, selectedCreditOption, installmentInfo } = purchase;
  // With installments, show the date of the first one, because it can be earlier than the date of the credit bill.
  const firstPart = installmentInfo?.installmentSchedule?.[0];
  const coins = sum([coinsAfterDelivery([order]), selectedPayment?.totalRebateFromPromo]);
  const method = getPaymentMethod(order.payment_option_id);
  const isCash = method === PAYMENT_METHODS.COD;
  return (
    <>
      <SupplierLine
        merchant={order}
        itemCount={order.productList.length}
        date={toShortDate(order.deliveryDates.find(({ selected }) => selected)?.date)}
      />
      <View style={styles.gap} />
      <View style={styles.block}>
        <Row label={texts.SUBTOTAL} value={getFormattedPesos(goods)} />
        {deals > 0 && (
          <Row icon={iconNames.TAG} label={appStrings.SUPER_DEALS} value={getFormattedPesos(-deals)} kind="good" />
        )}
        {promo > 0 && (
          <Row icon={iconNames.TAG} label={texts.PAYMENT_PROMO} value={getFormattedPesos(-promo)} kind="good" />
        )}
        <Row label={getDeliveryFeeLabels(order).shippingFeeNameCOD} value={getDisplayAmount(fees - priorityFee)} />
        {priorityFee > 0 && <Row label={texts.PRIORITY_FEE} value={getFormattedPesos(priorityFee)} />}
        <Separator marginLeft={0} marginVertical={4} />
        <OrderTotal total={total} />
        {!isCash && (
          <Row
            {...ways[method]}
            value={getFormattedPesos(charged)}
            note={paymentFee > 0 && texts.WITH_FEE(getFormattedPesos(paymentFee))}
          />
        )}
        {method === PAYMENT_METHODS.LEDRA && selectedCreditOption?.expected_billing_date && (
          <Row
            isIndented
            label={firstPart ? texts.FIRST_PAYMENT_ON : appStrings.DUE_ON}
            value={firstPart?.date ?? toShortDate(selectedCreditOption.expected_billing_date)}
          />
        )}
        {atTheDoor > 0 && (
          <Row
            icon={iconNames.MONEY_BILL}
            label={isCash ? texts.CASH_ON_DELIVERY : texts.PAY_ON_DELIVERY}
            value={getFormattedPesos(atTheDoor)}
          />
        )}
        {coins > 0 && <Row kind="coins" label={texts.COINS_TO_COME} value={`+${getFormattedPesos(coins)}`} />}
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  gap: { height: 8, marginTop: 16, backgroundColor: theme.backgroundColor },
  block: { gap: 8, paddingHorizontal: 14, paddingVertical: 16 },
  row: { ...Containers.rowStartStart, gap: 8 },
  indented: { paddingLeft: 26 },
  words: { flex: 1 },
  label: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  value: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
  good: { color: theme.accentText },
  coins: { color: theme.warningText },
}));
