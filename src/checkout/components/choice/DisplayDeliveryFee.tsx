import { Text, View } from 'react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import type { PaymentInProgress } from '@/contract/records/payment';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayDeliveryFeeProps {
  deliveryFeeData: NonNullable<PaymentInProgress['deliveryFeeData']>;
  isPriorityDeliveryEnabled: boolean;
}

/** The delivery fee. The owner pays it to the rider in cash, even if the goods are paid in another way. */
export const DisplayDeliveryFee = ({ deliveryFeeData, isPriorityDeliveryEnabled }: DisplayDeliveryFeeProps) => {
  const styles = useStyles();
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { shippingFeeNamePaidViaCOD } = useGetDeliveryFee({ merchant_id: purchase.merchantId });
  const isExpress =
    (isFlagEnabled(featureFlagKeys.IS_SAME_DAY_DELIVERY_ENABLED) && purchase.isSameDayDeliveryDate) ||
    (isFlagEnabled(featureFlagKeys.IS_NEXT_DAY_DELIVERY_ENABLED) && purchase.isNextDayDeliveryDate);
  const isPriority = isPriorityDeliveryEnabled && purchase.isPriorityDeliveryDate;
  return (
    <View style={styles.row}>
      <FAIcon icon={iconNames.BOX} size={18} color={styles.label.color} />
      <Text style={styles.label}>
        {(isExpress && texts.EXPRESS_FEE) || (isPriority && texts.PRIORITY_FEE) || shippingFeeNamePaidViaCOD}
      </Text>
      <Text style={styles.value}>{deliveryFeeData.label}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
}));
