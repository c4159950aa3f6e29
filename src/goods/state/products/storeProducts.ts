import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { eachIdOnce } from '@/core/values/lists';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { isYoung } from '@/services/requests/runOperation';

const hour = 3_600_000;
/** When a service has last sent each product or pack, in milliseconds since 1970. */
const sentAt = new Map<string, number>();

/** False if the price and the stock of a stored product may be old, for example because an earlier run has saved them. */
export const hasCurrentPrice = ({ id }: ProductRecord) => isYoung(sentAt.get(id) ?? 0, hour);

/** Stores products that have just loaded, in place of their earlier records. Withdrawn products are removed. */
export const storeProducts = (products: readonly ProductRecord[], withdrawnIds: readonly string[] = []) => {
  if (!products.length && !withdrawnIds.length) return;
  for (const { id, wholesaleItems = [] } of products)
    for (const pack of [{ id }, ...wholesaleItems]) sentAt.set(pack.id, Date.now());
  const withdrawn = new Set(withdrawnIds);
  const kept = read(productsSlice.selectors.products).filter(({ id }) => !withdrawn.has(id));
  dispatch(productsReducers({ products: eachIdOnce([...products, ...kept]), loading: false }));
};
