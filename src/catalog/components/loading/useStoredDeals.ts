import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { type ShelfListEntry, toEntries } from '@/catalog/rules/shelf/shelfEntries';
import { storedDeals } from '@/catalog/rules/shelf/storedDeals';
import type { ProductRecord } from '@/contract/records/product';
import { productsSlice } from '@/goods/state/productsSlice';
import { superDealsSlice } from '@/goods/state/superDealsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

const none: readonly ProductRecord[] = [];

/**
 * The rows of a list of deals. They come from the app's state, so they change with it. For other lists, the result is
 * undefined.
 */
export const useStoredDeals = (source = ''): readonly ShelfListEntry[] | undefined => {
  const arrange = storedDeals[source];
  const products = useSelector((state: object) => (arrange ? productsSlice.selectors.products(state) : none));
  const superDeals = useSelector((state: object) => (arrange ? superDealsSlice.selectors.superDeals(state) : none));
  const vouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  return useMemo(
    () => arrange && toEntries(arrange({ products, superDeals, vouchers })),
    [arrange, products, superDeals, vouchers],
  );
};
