import type { MerchantOrderPayload } from '@/contract/records/cart';
import { navigate } from '@/core/navigation';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { SupplierToCheckOut } from './SupplierToCheckOut';
import { SupplierToTick } from './SupplierToTick';

interface OrderPerMerchantBlockProps {
  item: MerchantOrderPayload;
  /** The orders of all suppliers in the cart. */
  orderPayload: readonly MerchantOrderPayload[];
  onPayloadChanged: (change: PayloadChange) => void;
  screenName?: string;
}

/** The cart's products from one supplier. The owner orders from each supplier separately, or from several together. */
export const OrderPerMerchantBlock = ({ item, ...others }: OrderPerMerchantBlockProps) => {
  const { merchant_id: merchantId, name: merchantName = '', promotion_id: dealId, deliveryDates } = item;
  const isTicked = useGetIsSimplifiedOrderingFlow();
  const viewCart = () => navigate('OrderPerMerchant', { merchantId, merchantName, dealId, deliveryDates });
  return isTicked ? (
    <SupplierToTick payload={item} viewCart={viewCart} {...others} />
  ) : (
    <SupplierToCheckOut
      payload={item}
      viewCart={viewCart}
      isOnly={others.orderPayload.length === 1}
      screenName={others.screenName}
    />
  );
};
