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
  /**
   * The cart entries that were ordered, including bundles and their products. Without a `quantity`, the whole entry was
   * ordered.
   */
  lines: readonly { productId: string; quantity?: number }[];
}

/**
 * The cart entries whose quantity the owner raised after sending the order, with only the added quantity. An entry is
 * left out if its added quantity is below the product's minimum.
 */
const linesRaisedAfterOrder = (lines: OrderedGoods['lines']) => {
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

/**
 * Removes the goods, the deal and the reserved date of a placed order from the cart. Don't change the current purchase
 * here, because the owner may already be paying for something else.
 */
export const finishOrder = ({ merchantIds, lines }: OrderedGoods) => {
  if (merchantIds.includes(read(checkoutSlice.selectors.selectedTOCMerchantId))) dispatch(setSelectedTOCId(''));
  dispatch(setCheckoutMerchantIds(merchantIds));
  const raised = linesRaisedAfterOrder(lines);
  dispatch(clearCart(lines.map(({ productId }) => productId).filter((id) => !raised[id])));
  if (Object.keys(raised).length) dispatch(updateProductCart(raised));
  const reserved = read(myCartSlice.selectors.reservedDeliveryDates);
  if (reserved && merchantIds.includes(reserved.merchantID)) dispatch(removeReservedDeliveryDate());
  orderChanged();
};
