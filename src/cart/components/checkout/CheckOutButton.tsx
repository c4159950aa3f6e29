import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { lineTexts } from '@/cart/lineTexts';
import { getFormattedDeliveryFee } from '@/cart/rules/deliveryFee';
import { hasMetMinimumOrderAmount } from '@/cart/rules/minimumOrder';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/reservation/DeliveryDateReservationNudgeWrapper';
import { orderFigures } from '@/checkout/rules/orderFigures';
import { dealChosenFor } from '@/checkout/state/checkoutSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { toNumber } from '@/core/values/numbers';
import { Toast } from '@/ui/components/Toast';
import { createStyles } from '@/ui/theme/createStyles';
import { TOCCNudgeWrapper } from '@/vouchers/components/checkoutVoucher/TOCCNudgeWrapper';
import { CheckoutSummarySection } from './CheckoutSummarySection';
import { useSupplierCheckout } from './useSupplierCheckout';

/** How a cart stands towards free delivery. */
export interface FreeDeliveryData {
  hasExistingOrder: boolean;
  hasMetMinAmount: boolean;
  isZentaro: boolean;
  storeMinOrderAmount: number;
}

interface CheckOutButtonProps {
  merchantId: string;
  handleFreeDelivery?: (data: FreeDeliveryData) => void;
  screenName?: string;
}

/** The foot of a supplier's cart: what the order comes to, and its checkout. */
export const CheckOutButton = ({ merchantId, handleFreeDelivery, screenName }: CheckOutButtonProps) => {
  const styles = useStyles();
  const { merchant, cart, isAllowed, checkout, isChecking, outOfStockSheet } = useSupplierCheckout({
    merchantId,
    onBelowMinimum: () => Toast({ message: lineTexts.MIN_QTY_EDIT_CART_CHANGED }),
  });
  const selectedTOCId = useSelector(dealChosenFor(merchantId));
  const { goods, deals, fees } = orderFigures(useSupplierOrder({ merchantId, selectedTOCId }));
  const { shippingFeeName } = useGetDeliveryFee({ merchant_id: merchantId });

  const hasExistingOrder = merchant.with_existing_order === true;
  const hasMetMinAmount = hasMetMinimumOrderAmount(merchant, cart.amountNoShippingFee);
  const isZentaro = merchant.isZentaro === true;
  const storeMinOrderAmount = toNumber(merchant.minimum_order);
  useEffect(
    () => handleFreeDelivery?.({ hasExistingOrder, hasMetMinAmount, isZentaro, storeMinOrderAmount }),
    [hasExistingOrder, hasMetMinAmount, isZentaro, storeMinOrderAmount],
  );

  return (
    <View style={styles.foot}>
      <TOCCNudgeWrapper merchantId={merchantId} screenName={screenName} containerStyle={styles.voucher} />
      <DeliveryDateReservationNudgeWrapper merchantID={merchantId} screenName={screenName} />
      <CheckoutSummarySection
        orderSubtotal={goods}
        deals={deals}
        tokara={cart.rebate}
        showCashback={cart.rebate > 0}
        deliveryFeeName={shippingFeeName}
        deliveryFee={getFormattedDeliveryFee(fees)}
        onPressCheckout={checkout}
        isDisabled={!isAllowed}
        loading={isChecking}
      />
      {outOfStockSheet}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: { borderTopWidth: 1, borderTopColor: theme.borderTertiary, backgroundColor: theme.surface },
  voucher: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
}));
