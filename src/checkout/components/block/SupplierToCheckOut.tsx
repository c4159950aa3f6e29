import { useSupplierCheckout } from '@/cart/components/checkout/useSupplierCheckout';
import { TotalAmount } from '@/cart/components/summary/TotalAmount';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/state/store';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { createStyles } from '@/ui/theme/createStyles';
import { BlockFrame } from './BlockFrame';

interface SupplierToCheckOutProps {
  payload: MerchantOrderPayload;
  viewCart: () => void;
  /** True if the cart has only this supplier's goods. */
  isOnly: boolean;
  screenName?: string;
}

/** A supplier whose cart is checked out alone. */
export const SupplierToCheckOut = ({ payload, viewCart, isOnly, screenName }: SupplierToCheckOutProps) => {
  const styles = useStyles();
  const { merchant_id: merchantId } = payload;
  const { merchant, isAllowed, checkout, isChecking, outOfStockSheet } = useSupplierCheckout({
    merchantId,
    onBelowMinimum: viewCart,
  });
  const onPlaceOrderButtonPress = () => {
    dispatch(updateActiveMerchant(merchant));
    checkout();
  };
  return (
    <BlockFrame payload={payload} isAllowed={isAllowed} viewCart={viewCart}>
      <TotalAmount payload={payload} screenName={screenName} />
      <LargeButton
        label={appStrings.CHECKOUT}
        onPress={onPlaceOrderButtonPress}
        isLoading={isChecking}
        // If the cart has several suppliers, their checkout buttons are only outlined.
        isPlain={!isOnly}
        buttonStyles={!isOnly && styles.outlined}
        buttonTestID={`checkout-${merchantId}`}
      />
      {outOfStockSheet}
    </BlockFrame>
  );
};

const useStyles = createStyles((theme) => ({ outlined: { borderWidth: 1.5, borderColor: theme.primaryBase } }));
