import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { sum } from '@/core/values/numbers';
import { noteTexts as texts } from '@/goods/noteTexts';
import { getCartDeliveryFee } from '@/goods/rules/cart/deliveryFee';
import { hasMetMinimumOrderAmount, isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { MOQCheckout, MOQFreeDelivery } from './minimumCallouts';

interface OrderValueDetailsLoaderProps {
  merchant: MerchantRecord;
  deliveryDates?: readonly DeliveryDate[];
  showFreeDelCard?: boolean;
}

/**
 * Shows how much one supplier's cart lacks for the minimum order. If it lacks nothing, this shows how much is missing
 * for free delivery.
 */
export const OrderValueDetailsLoader = ({
  merchant,
  deliveryDates,
  showFreeDelCard = false,
}: OrderValueDetailsLoaderProps) => {
  const cartData = useCartDataPerMerchant({ merchantId: merchant.id });
  const { amountNoShippingFee: amount, crpDiscount } = cartData;
  // The delivery fee depends on the price before the discounts of cart rules. These discounts are already subtracted
  // from `amount`, so add them back.
  const goods = sum([amount, crpDiscount]);
  const callout = { merchant, cartData, mainText: texts.ADD };
  if (!isCheckoutAllowed(merchant, amount, merchant.with_existing_order)) {
    return <MOQCheckout {...callout} showButton={false} subText={texts.FROM_THIS_MERCHANT_TO_CHECKOUT} />;
  }
  const canBeFree =
    showFreeDelCard &&
    getCartDeliveryFee(merchant, goods, deliveryDates) > 0 &&
    !merchant.shipping_fee_always_on &&
    !hasMetMinimumOrderAmount(merchant, goods);
  return canBeFree ? (
    <MOQFreeDelivery {...callout} cartData={{ amountNoShippingFee: goods }} subText={texts.GET_FREE_DELIVERY} />
  ) : null;
};
