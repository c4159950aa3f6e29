import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { isSame } from '@/core/values/isSame';
import { isPromoProduct } from '@/goods/rules/deals/promoProducts';
import { sortPromoProducts } from '@/goods/rules/products/orders';
import { superDeals, superDealsSlice } from '@/goods/state/superDealsSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';

/** True if the product is new or on promotion. */
export const isDeal = (product: ProductRecord) => isPromoProduct(product) || product.is_new === 1;

/** Finds the products that are new or on promotion. They replace the earlier lists of deals. */
export const dispatchPromoProducts = ({ products }: { products: readonly ProductRecord[] }) => {
  const known = new Set<string>();
  const deals = products.filter((product) => {
    const isFirst = !known.has(product.id);
    known.add(product.id);
    return isFirst && isDeal(product);
  });
  const sorted = sortPromoProducts(deals);
  const shown = read(superDealsSlice.selectors.all);
  // Update the state even if there are no deals, because the update also ends the loading.
  if (shown.superDealsLoading || !isSame(shown.superDeals, sorted)) {
    dispatch(superDeals({ superDeals: sorted, superDealsLoading: false }));
  }
  if (!isSame(read(vouchersSlice.selectors.vouchers), deals)) dispatch(updateVouchersState({ vouchers: deals }));
};
