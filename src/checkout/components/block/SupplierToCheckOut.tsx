import { useSupplierCheckout } from '@/cart/components/checkout/useSupplierCheckout';
import { updateActiveMerchant } from '@/catalog/state/activeMerchantSlice';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/store';
import { LargeButton } from '@/ui/components/LargeButton';
import { BlockFrame } from './BlockFrame';

interface SupplierToCheckOutProps {
  payload: MerchantOrderPayload;
  viewCart: () => void;
}

/** A supplier that is checked out by itself. */
export const SupplierToCheckOut = ({ payload, viewCart }: SupplierToCheckOutProps) => {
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
      <LargeButton
        label={appStrings.CHECKOUT}
        onPress={onPlaceOrderButtonPress}
        isLoading={isChecking}
        buttonTestID={`checkout-${merchantId}`}
      />
      {outOfStockSheet}
    </BlockFrame>
  );
};
