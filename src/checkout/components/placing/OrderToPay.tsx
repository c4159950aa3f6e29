import { Text, View } from 'react-native';
import { getDeliveryFeeLabels, getFormattedDeliveryFee } from '@/cart/rules/deliveryFee';
import { getPaymentMethod } from '@/cart/rules/orderPayloads';
import { OrderTotal } from '@/checkout/components/confirm/OrderTotal';
import { SupplierLine } from '@/checkout/components/summary/SupplierLine';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderFigures } from '@/checkout/rules/orderFigures';
import { iconNames } from '@/contract/iconNames';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RowProps {
  label: string;
  value: string;
  icon?: string;
  isGood?: boolean;
}

const Row = ({ label, value, icon, isGood }: RowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {icon && <FAIcon icon={icon} size={18} color={isGood ? styles.good.color : styles.label.color} />}
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, isGood && styles.good]}>{value}</Text>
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
  priorityFee?: number;
}

/** The last look at one supplier's order: when it comes, what it costs, and how that is paid. */
export const OrderToPay = ({ order, figures, priorityFee = 0 }: OrderToPayProps) => {
  const styles = useStyles();
  const { goods, deals, due, fees, taken, total, atTheDoor } = figures;
  const promo = sum([due, fees, -total]);
  const method = getPaymentMethod(order.payment_option_id);
  const isCash = method === PAYMENT_METHODS.COD;
  return (
    <>
      <SupplierLine
        merchant={order}
        itemCount={order.productList.length}
        date={formatDate(order.deliveryDates.find(({ selected }) => selected)?.date, dateFormats.ddddMMMD)}
      />
      <View style={styles.gap} />
      <View style={styles.block}>
        <Row label={texts.SUBTOTAL} value={getFormattedPesos(goods)} />
        {deals > 0 && (
          <Row icon={iconNames.TAG} label={appStrings.SUPER_DEALS} value={getFormattedPesos(-deals)} isGood />
        )}
        {promo > 0 && <Row icon={iconNames.TAG} label={texts.PAYMENT_PROMO} value={getFormattedPesos(-promo)} isGood />}
        <Row
          label={getDeliveryFeeLabels(order).shippingFeeNameCOD}
          value={getFormattedDeliveryFee(fees - priorityFee)}
        />
        {priorityFee > 0 && <Row label={texts.PRIORITY_FEE} value={getFormattedPesos(priorityFee)} />}
        <Separator marginLeft={0} marginVertical={4} />
        <OrderTotal total={total} />
        {!isCash && <Row {...ways[method]} value={getFormattedPesos(taken)} />}
        {atTheDoor > 0 && (
          <Row
            icon={iconNames.MONEY_BILL}
            label={isCash ? texts.CASH_ON_DELIVERY : texts.PAY_ON_DELIVERY}
            value={getFormattedPesos(atTheDoor)}
          />
        )}
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  gap: { height: 8, marginTop: 16, backgroundColor: theme.backgroundColor },
  block: { gap: 8, paddingHorizontal: 14, paddingVertical: 16 },
  row: { ...Containers.rowStartStart, gap: 8 },
  label: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 18, color: theme.textMid },
  value: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, textAlign: 'right', color: theme.textHigh },
  good: { color: theme.accentText },
}));
