import { View } from 'react-native';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import type { OrderFigures } from '@/checkout/rules/order/orderFigures';
import { getDisplayAmount } from '@/core/values/money';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderTotal } from './OrderTotal';

interface OrderTotalsProps {
  figures: OrderFigures;
  merchantId: string;
}

/** What one supplier's order comes to before its date is chosen. Its deals stand above, each by its code. */
export const OrderTotals = ({ figures: { fees, total }, merchantId }: OrderTotalsProps) => {
  const styles = useStyles();
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  return (
    <View style={styles.totals}>
      <KeyValueText keyText={shippingFeeNameCOD} valueText={getDisplayAmount(fees)} />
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
