import { Text, View } from 'react-native';
import { getFormattedDeliveryFee } from '@/cart/rules/deliveryFee';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import type { OrderFigures } from '@/checkout/rules/orderFigures';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The sum that its owner confirms, larger than what it is made of. */
export const OrderTotal = ({ total }: { total: number }) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(total).split('.');
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{appStrings.ORDER_TOTAL}</Text>
      <Text style={styles.total}>
        {pesos}
        <Text style={styles.centavos}>.{centavos}</Text>
      </Text>
    </View>
  );
};

interface OrderTotalsProps {
  figures: OrderFigures;
  merchantId: string;
}

/** What one supplier's order comes to before a date is chosen. */
export const OrderTotals = ({ figures: { goods, deals, fees, total }, merchantId }: OrderTotalsProps) => {
  const styles = useStyles();
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  return (
    <View style={styles.totals}>
      <KeyValueText keyText={texts.SUBTOTAL} valueText={getFormattedPesos(goods)} />
      {deals > 0 && <KeyValueText keyText={appStrings.SUPER_DEALS} valueText={getFormattedPesos(-deals)} />}
      <KeyValueText keyText={shippingFeeNameCOD} valueText={getFormattedDeliveryFee(fees)} />
      <OrderTotal total={total} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  totals: {
    marginTop: 12,
    marginHorizontal: 14,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
  },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  total: { ...Typography.boldText, fontSize: 20, lineHeight: 32, color: theme.textHigh },
  centavos: { fontSize: 13 },
}));
