import type { ProductRecord } from '@/contract/records/product';
import { sortCustomListProducts } from '@/goods/rules/products/orders';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { findStored } from '@/goods/rules/products/storedProducts';

interface Wanted {
  storedProducts?: readonly ProductRecord[];
  /** The ids of the ordered products. The product that was ordered last comes first. */
  orderAgainCarouselProducts?: readonly string[];
  /** 0 means no limit. */
  limit?: number;
}

/** The recently ordered products that can be ordered again. */
export const getOrderAgainProducts = ({ storedProducts = [], orderAgainCarouselProducts = [], limit = 0 }: Wanted) => {
  const known = findStored(storedProducts, orderAgainCarouselProducts, 'id');
  return sortCustomListProducts(known.filter((product) => !isSKUConfigOOS(product)).slice(0, limit || undefined));
};
