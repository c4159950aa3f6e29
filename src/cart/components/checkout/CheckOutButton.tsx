import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { lineTexts } from '@/cart/lineTexts';
import { summaryTexts } from '@/cart/summaryTexts';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/DeliveryDateReservationNudgeWrapper';
import { dealChosenFor } from '@/checkout/state/checkoutSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { getDisplayAmount, getShortPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { hasMetMinimumOrderAmount } from '@/goods/rules/cart/minimumOrder';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { Toast } from '@/ui/overlays/Toast';
import { createStyles } from '@/ui/theme/createStyles';
import { TOCCNudgeWrapper } from '@/vouchers/components/checkoutVoucher/TOCCNudgeWrapper';
import { AvailablePromosBottomSheet } from '@/vouchers/components/sheets/AvailablePromosBottomSheet';
import { CheckoutSummarySection } from './CheckoutSummarySection';
import { useSupplierCheckout } from './useSupplierCheckout';

/** The data that decides if a cart has free delivery. */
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

/** The bottom of a supplier's cart, with the order's sums and the checkout button. */
export const CheckOutButton = ({ merchantId, handleFreeDelivery, screenName }: CheckOutButtonProps) => {
  const styles = useStyles();
  const { merchant, cart, isAllowed, checkout, isChecking, outOfStockSheet } = useSupplierCheckout({
    merchantId,
    onBelowMinimum: () => Toast({ message: lineTexts.MIN_QTY_EDIT_CART_CHANGED }),
  });
  const selectedTOCId = useSelector(dealChosenFor(merchantId));
  const order = useSupplierOrder({ merchantId, selectedTOCId });
  const { goods, deals, fees } = orderFigures(order);
  const coins = coinsAfterDelivery([order]);
  const { fee, shippingFeeName } = useGetDeliveryFee({ merchant_id: merchantId });
  const isSmallOrder =
    merchant.isZentaro === true && fees > 0 && isFlagEnabled(featureFlagKeys.IS_SMALL_ORDER_FEE_ENABLED);
  const [isDealsOpen, setDealsOpen] = useState(false);

  const hasExistingOrder = merchant.with_existing_order === true;
  const hasMetMinAmount = hasMetMinimumOrderAmount(merchant, sum([cart.amountNoShippingFee, cart.crpDiscount]));
  const isZentaro = merchant.isZentaro === true;
  const storeMinOrderAmount = toNumber(merchant.minimum_order);
  useEffect(
    () => handleFreeDelivery?.({ hasExistingOrder, hasMetMinAmount, isZentaro, storeMinOrderAmount }),
    [hasExistingOrder, hasMetMinAmount, isZentaro, storeMinOrderAmount],
  );

  return (
    <View style={styles.foot}>
      <TOCCNudgeWrapper
        showCheckout={false}
        merchantId={merchantId}
        screenName={screenName}
        containerStyle={styles.voucher}
      />
      <DeliveryDateReservationNudgeWrapper merchantID={merchantId} screenName={screenName} />
      <CheckoutSummarySection
        orderSubtotal={goods}
        deals={deals}
        tokara={coins}
        showCashback={coins > 0}
        deliveryFeeName={isSmallOrder ? summaryTexts.SMALL_ORDER_FEE : shippingFeeName}
        deliveryFee={getDisplayAmount(fees)}
        savedFee={fees === 0 && fee > 0 ? getShortPesos(fee) : ''}
        onPressViewMore={isZentaro ? () => setDealsOpen(true) : undefined}
        onPressCheckout={checkout}
        isDisabled={!isAllowed}
        loading={isChecking}
      />
      {outOfStockSheet}
      {isDealsOpen && <AvailablePromosBottomSheet merchantId={merchantId} onClosed={() => setDealsOpen(false)} />}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: { borderTopWidth: 1, borderTopColor: theme.borderTertiary, backgroundColor: theme.surface },
  voucher: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
}));
