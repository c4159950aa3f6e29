import { checkoutSlice, setSelectedTOCId } from '@/checkout/state/checkoutSlice';
import { dispatch, read } from '@/core/state/store';
import { quantityLimits, withQuantity } from '@/goods/rules/cart/lines/lineQuantity';
import {
  clearCart,
  myCartSlice,
  removeReservedDeliveryDate,
  setCheckoutMerchantIds,
  updateProductCart,
} from '@/goods/state/myCartSlice';
import { orderChanged } from '@/orders/requests/orderChanged';

interface OrderedGoods {
  merchantIds: readonly string[];
  /** The cart's entries, bundles and what is in them included. Without a quantity, all of a product was ordered. */
  lines: readonly { productId: string; quantity?: number }[];
}

/** Lines that were raised after they had been ordered, with the rest: less than the minimum can't be ordered. */
const raisedSince = (lines: OrderedGoods['lines']) => {
  const left = new Map(Object.entries(read(myCartSlice.selectors.objProductList)));
  for (const { productId, quantity } of lines) {
    const entry = left.get(productId);
    if (!entry) continue;
    const rest = quantity ? entry.quantity - quantity : 0;
    if (rest >= quantityLimits(entry.productInfo).minimum) left.set(productId, withQuantity(entry, rest));
    else left.delete(productId);
  }
  const ordered = new Set(lines.map(({ productId }) => productId));
  return Object.fromEntries([...left].filter(([id]) => ordered.has(id)));
};

/** The goods, the deal and the reserved day of a placed order leave the cart. Nothing of another purchase may change here. */
export const finishOrder = ({ merchantIds, lines }: OrderedGoods) => {
  if (merchantIds.includes(read(checkoutSlice.selectors.selectedTOCMerchantId))) dispatch(setSelectedTOCId(''));
  dispatch(setCheckoutMerchantIds(merchantIds));
  const raised = raisedSince(lines);
  dispatch(clearCart(lines.map(({ productId }) => productId).filter((id) => !raised[id])));
  if (Object.keys(raised).length) dispatch(updateProductCart(raised));
  const reserved = read(myCartSlice.selectors.reservedDeliveryDates);
  if (reserved && merchantIds.includes(reserved.merchantID)) dispatch(removeReservedDeliveryDate());
  orderChanged();
};
