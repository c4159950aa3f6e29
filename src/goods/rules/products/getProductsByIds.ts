import type { ProductRecord } from '@/contract/records/product';
import { sortProducts } from './orders';
import { findStored } from './storedProducts';

interface Wanted {
  storedProducts?: readonly ProductRecord[];
  productIds?: readonly string[];
  key?: Parameters<typeof findStored>[2];
  /** 0 means no limit. */
  limit?: number;
}

/** The products with these ids, up to `limit`, in the default order. */
export const getProductsByIds = ({
  storedProducts = [],
  productIds = [],
  key = 'product_template_id',
  limit = 0,
}: Wanted) => sortProducts(findStored(storedProducts, productIds, key).slice(0, limit || undefined));
