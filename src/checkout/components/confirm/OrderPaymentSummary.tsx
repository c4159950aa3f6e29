import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { paymentTexts } from '@/checkout/paymentTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { isNuro } from '@/core/settings/editions';
import { getDisplayAmount, getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { getTotalByField } from '@/goods/rules/cart/payloads/payloadTotals';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderTotal } from './OrderTotal';

interface OrderPaymentSummaryProps {
  orderPayload?: readonly MerchantOrderPayload[];
  /** The id of a supplier. The label of the delivery fee depends on the supplier. */
  merchantId?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The total of the suppliers' orders, and how it is paid. */
export const OrderPaymentSummary = ({ orderPayload = [], merchantId, containerStyles }: OrderPaymentSummaryProps) => {
  const styles = useStyles();
  const { shippingFeeName } = useGetDeliveryFee({ merchant_id: merchantId });
  const figures = orderPayload.filter(({ isSelected }) => isSelected).map((payload) => orderFigures(payload));
  const fees = sum(figures.map((figure) => figure.fees));
  const inCash = sum(figures.map(({ atTheDoor }) => atTheDoor));
  const total = sum(figures.map((figure) => figure.total));
  const creditFee = sum(figures.map(({ paymentFee }) => paymentFee));
  const inCoins = getTotalByField('points_to_use', orderPayload);
  // With installments, the rider may collect the first part in cash. `inCash` already includes that part.
  const onCredit = sum([total, -inCash, -inCoins]);
  const sign = (icon: string) => !isNuro() && <ZTIcons icon={icon} width={18} height={18} />;
  return (
    <View style={containerStyles}>
      <OrderTotal total={total} />
      {inCash > 0 && (
        <Way
          icon={<FAIcon icon={iconNames.MONEY_BILL} size={18} color={styles.bill.color} />}
          name={texts.PAY_WITH_COD}
        >
          {inCash}
        </Way>
      )}
      {inCoins > 0 && (
        <Way icon={sign(illustrationNames.BRI_VO_WALLET)} name={texts.PAY_WITH_TOKARA}>
          {inCoins}
        </Way>
      )}
      {onCredit > 0 && (
        <Way icon={sign(illustrationNames.LEDRA_ICON)} name={texts.PAY_WITH_LEDRA}>
          {onCredit}
        </Way>
      )}
      {creditFee > 0 && (
        <KeyValueText
          keyText={paymentTexts.FEE_BESIDE(getFormattedPesos(creditFee))}
          containerStyles={styles.indented}
        />
      )}
      <KeyValueText
        keyText={fees > 0 ? texts.INCLUDED(shippingFeeName) : shippingFeeName}
        valueText={getDisplayAmount(fees)}
        containerStyles={styles.indented}
      />
    </View>
  );
};

const Way = ({ icon, name, children }: { icon: ReactNode; name: string; children: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.way}>
      <View style={styles.icon}>{icon}</View>
      <KeyValueText keyText={name} valueText={getFormattedPesos(children)} containerStyles={styles.words} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  way: { ...Containers.rowStartCenter, gap: 6 },
  icon: { width: 18 },
  words: { flex: 1 },
  bill: { color: theme.textMid },
  indented: { paddingLeft: 24 },
}));
