import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useViewMerchantCart } from '@/analytics/events/cart';
import type { FreeDeliveryData } from '@/cart/components/checkout/CheckOutButton';
import type { ChosenAmongCarts } from '@/cart/routes';
import { OrderValueDetailsLoader } from '@/checkout/components/summary/OrderValueDetailsLoader';
import { dealChosenFor } from '@/checkout/state/checkoutSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { FREE_DELIVERY_NOTE_SOURCE } from '@/contract/catalog';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { getCartDeliveryFee } from '@/goods/rules/cart/deliveryFee';
import { isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderFreeDeliveryNote } from './OrderFreeDeliveryNote';
import { Item, Tokara, TotalPaymentItem } from './SubtotalRows';

interface SubtotalProps extends ChosenAmongCarts {
  merchant: MerchantRecord;
  /** The data about free delivery, if it is known already. */
  freeDeliveryData?: FreeDeliveryData;
  /** True if an earlier order from this supplier is on its way. This order may be delivered with it. */
  hasExistingOrder?: boolean;
}

/** The sums of one supplier's cart, if the owner checks out several suppliers' carts together. */
export const Subtotal = ({
  merchant,
  freeDeliveryData,
  hasExistingOrder = false,
  deliveryDates,
  dealId,
}: SubtotalProps) => {
  const styles = useStyles();
  const { id: merchantId } = merchant;
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const cart = useCartDataPerMerchant({ merchantId });
  const { amount, amountNoShippingFee, rebate, promoRebate } = cart;
  const chosenBefore = useSelector(dealChosenFor(merchantId));
  const order = useSupplierOrder({ merchantId, selectedTOCId: dealId || chosenBefore });
  const { goods, deals } = orderFigures(order);
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  const { runEventViewMerchantCart } = useViewMerchantCart();
  useEffect(() => {
    runEventViewMerchantCart({
      amount,
      merchantId,
      promoRebate,
      rebate,
      subcategory_ids: Object.values(cart.sub_category_id),
      category_ids: Object.values(cart.category_id),
      product_ids: Object.values(cart.product_id),
      brand_ids: Object.values(cart.brand_id),
    });
  }, [amount]);

  const isKnownFree = freeDeliveryData?.hasExistingOrder || freeDeliveryData?.hasMetMinAmount;
  const fee = isKnownFree ? 0 : getCartDeliveryFee(merchant, goods, deliveryDates);
  const isAllowed = isCheckoutAllowed(merchant, amountNoShippingFee, hasExistingOrder);
  const whatIsMissing = isSimplified && (
    <OrderValueDetailsLoader
      merchant={{ ...merchant, with_existing_order: hasExistingOrder }}
      deliveryDates={deliveryDates}
      showFreeDelCard={fee > 0}
    />
  );
  return (
    <View style={styles.foot}>
      {!isAllowed && whatIsMissing}
      <TotalPaymentItem amount={goods} />
      {!isSimplified && freeDeliveryData && (
        <OrderFreeDeliveryNote
          isVisible={freeDeliveryData.isZentaro}
          hasMetMinAmount={freeDeliveryData.hasMetMinAmount}
          hasExistingOrder={freeDeliveryData.hasExistingOrder}
          minOrderAmount={freeDeliveryData.storeMinOrderAmount}
          source={FREE_DELIVERY_NOTE_SOURCE.CART}
          cartAmount={goods}
          merchantId={merchantId}
        />
      )}
      {deals > 0 && (
        <Item title={`${appStrings.DISCOUNT}:`} value={getFormattedPesos(-deals)} textColor={styles.saved.color} />
      )}
      {isSimplified && fee > 0 && <Item title={shippingFeeNameCOD} value={getFormattedPesos(fee)} />}
      {isAllowed && whatIsMissing}
      <Tokara title={appStrings.TOTAL_TOKARA_EARNED} value={coinsAfterDelivery([order])} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: {
    gap: 4,
    paddingTop: 10,
    paddingBottom: 12,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  saved: { color: theme.accentText },
}));
