import { View } from 'react-native';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { getDisplayAmount } from '@/core/values/money';
import type { OrderFigures } from '@/goods/rules/cart/orderFigures';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderTotal } from './OrderTotal';

interface OrderTotalsProps {
  figures: OrderFigures;
  merchantId: string;
}

/**
 * The delivery fee and the total of one supplier's order, before the owner chooses a date. The deals aren't here,
 * because `Subtotal` lists them.
 */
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
