import { clearCart, myCartSlice, removeReservedDeliveryDate, setCheckoutMerchantIds } from '@/cart/state/myCartSlice';
import { setSelectedTOCId } from '@/checkout/state/checkoutSlice';
import { paymentDetailsSlice, setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import { dispatch, read } from '@/core/store';
import { orderChanged } from '@/orders/requests/orderChanged';
import { forgetPayment } from '@/services/payments/unsettledPayments';

interface OrderedGoods {
  merchantIds: readonly string[];
  /** The cart's entries, bundles and what is in them included. */
  productIds: readonly string[];
}

/** An order is placed: its goods leave the cart, and the next purchase gets a reference of its own. */
export const finishOrder = ({ merchantIds, productIds }: OrderedGoods) => {
  const { reference } = read(paymentDetailsSlice.selectors.selectedMerchantData);
  if (reference) {
    forgetPayment(reference);
    dispatch(setSelectedMerchantData({ selectedMerchantData: { reference: undefined } }));
  }
  // The deal was chosen, or declined, for this order alone.
  dispatch(setSelectedTOCId(''));
  dispatch(setCheckoutMerchantIds(merchantIds));
  dispatch(clearCart(productIds));
  const reserved = read(myCartSlice.selectors.reservedDeliveryDates);
  if (reserved && merchantIds.includes(reserved.merchantID)) dispatch(removeReservedDeliveryDate());
  orderChanged();
};
