import { View } from 'react-native';
import { getFormattedDeliveryFee } from '@/cart/rules/deliveryFee';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import type { OrderFigures } from '@/checkout/rules/orderFigures';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderTotal } from './OrderTotal';

interface OrderTotalsProps {
  figures: OrderFigures;
  merchantId: string;
}

/** What one supplier's order comes to before its date is chosen. */
export const OrderTotals = ({ figures: { deals, fees, total }, merchantId }: OrderTotalsProps) => {
  const styles = useStyles();
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  return (
    <View style={styles.totals}>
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
}));
