import type { ProductRecord } from '@/contract/records/product';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { sortProductsByPrice } from '@/goods/rules/products/orders';
import { isTotalSKUOOS } from '@/goods/rules/products/stock';
import { DEFAULT_TAB } from './searchConstants';

interface Offers {
  products: readonly ProductRecord[];
  /** The supplier of the card that the owner has pressed. */
  merchantId?: string;
  /** The search tab that the owner has chosen. */
  selectedTab?: string;
}

/**
 * The same product from each supplier that sells it, sorted by price. In the tab with recommended results, the supplier
 * of the pressed card and the app's maker come first.
 */
export const orderOtherSuppliers = ({ products, merchantId, selectedTab }: Offers) => {
  if (selectedTab !== DEFAULT_TAB) return sortProductsByPrice(products);
  const place = (product: ProductRecord) => {
    if (isTotalSKUOOS(product)) return 3;
    if (product.merchant_id === merchantId) return 0;
    return isZentaroFMCGById(product.merchant_id) ? 1 : 2;
  };
  const group = (wanted: number) => products.filter((product) => place(product) === wanted);
  return [...group(0), ...group(1), ...sortProductsByPrice(group(2)), ...group(3)];
};
