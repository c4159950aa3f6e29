import type { ProductRecord } from '@/contract/records/product';
import { sortProductsByOOS, sortProductsByPrice } from '@/goods/rules/products/orders';
import { isOOSEnabled } from '@/goods/rules/products/shownStock';
import { isTotalSKUOOS } from '@/goods/rules/products/stock';
import { DEFAULT_TAB, LOWEST_PRICE_TAB } from './searchConstants';

export const sections = { PRODUCT: 'PRODUCT', OOS: 'OOS' } as const;

/** The heading above the products that are out of stock. */
const outOfStockRow = { id: sections.OOS, type: sections.OOS };
export type SearchRow = ProductRecord | typeof outOfStockRow;
export const isOutOfStockRow = (row: SearchRow): row is typeof outOfStockRow => row.id === sections.OOS;

/** Adds `outOfStockRow` above the first product that is out of stock. */
export const withOutOfStockRow = (products: readonly ProductRecord[]): SearchRow[] => {
  const first = products.findIndex(isTotalSKUOOS);
  return first < 0 ? [...products] : [...products.slice(0, first), outOfStockRow, ...products.slice(first)];
};

interface Results {
  products: readonly ProductRecord[];
  /** The id of one of the `SEARCH_TABS`. */
  tab?: string;
  selectedMerchantId?: string;
}

const orders: Readonly<Record<string, typeof sortProductsByOOS>> = {
  [DEFAULT_TAB]: sortProductsByOOS,
  [LOWEST_PRICE_TAB]: sortProductsByPrice,
};

/**
 * The rows of search results. Sponsored products come first, then the others in the order of the tab. Sponsored
 * products that are out of stock are left out.
 */
export const arrangeSearchProducts = ({ products, tab = '', selectedMerchantId }: Results): SearchRow[] => {
  const sponsored = products.filter((product) => product.is_sponsored && !isTotalSKUOOS(product));
  const others = products.filter(({ is_sponsored }) => !is_sponsored);
  const ordered = orders[tab]?.(others) ?? others;
  return [...sponsored, ...(isOOSEnabled(selectedMerchantId) ? withOutOfStockRow(ordered) : ordered)];
};
