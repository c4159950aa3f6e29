import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { useRouteParams } from '@/core/useRouteParams';
import { getFormattedPesos } from '@/core/values/money';
import { Separator } from '@/ui/components/Separator';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderingMerchantWithAmountProps {
  merchant?: Partial<MerchantRecord>;
  containerStyles?: StyleProp<ViewStyle>;
}

/**
 * The supplier and the total of an order. The total comes from the screen's parameters, or else from the current
 * purchase.
 */
export const OrderingMerchantWithAmount = ({ merchant, containerStyles }: OrderingMerchantWithAmountProps) => {
  const styles = useStyles();
  const { selectedMerchantData } = usePaymentDetailsSelector();
  const { totalAmount } = useRouteParams<{ totalAmount: number }>();
  return (
    <>
      <View style={[styles.row, containerStyles]}>
        <View style={styles.merchant}>
          <OrderingMerchant merchant={merchant} topText={appStrings.ORDERING_FROM} />
        </View>
        <View>
          <Text style={styles.label}>{appStrings.ORDER_TOTAL}</Text>
          <Text style={styles.amount}>
            {getFormattedPesos(totalAmount || selectedMerchantData.amountInfo?.totalAmount || 0)}
          </Text>
        </View>
      </View>
      <Separator type="big" color={styles.gap.backgroundColor} />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  merchant: { flex: 1 },
  label: { ...Typography.regularText, ...TextSize.note, textAlign: 'right', color: theme.textLow },
  amount: { ...Typography.boldText, fontSize: 15, lineHeight: 22, textAlign: 'right', color: theme.textHigh },
  gap: { backgroundColor: theme.backgroundColor },
}));
