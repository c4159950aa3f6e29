import type { ProductRecord } from '@/contract/records/product';
import { sortCustomListProducts } from '@/goods/rules/products/orders';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { findStored } from '@/goods/rules/products/storedProducts';

interface Wanted {
  storedProducts?: readonly ProductRecord[];
  /** The ids of what was ordered, the newest first. */
  orderAgainCarouselProducts?: readonly string[];
  /** 0 for all. */
  limit?: number;
}

/** What can be ordered again of what the store has ordered of late. */
export const getOrderAgainProducts = ({ storedProducts = [], orderAgainCarouselProducts = [], limit = 0 }: Wanted) => {
  const known = findStored(storedProducts, orderAgainCarouselProducts, 'id');
  return sortCustomListProducts(known.filter((product) => !isSKUConfigOOS(product)).slice(0, limit || undefined));
};
