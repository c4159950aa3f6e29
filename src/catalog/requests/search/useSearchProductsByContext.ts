import { useState } from 'react';
import type { MerchantHits } from '@/catalog/requests/searchDocuments';
import type { ProductRecord } from '@/contract/records/product';
import { usePages } from '@/services/requests/usePages';
import { type ProductSearch, type SearchPlace, searchProducts } from './searchProducts';

const nobody: readonly MerchantHits[] = [];

/**
 * The results of a search, page by page, and the suppliers with results. A new search replaces one that is still
 * loading.
 */
export const useSearchProductsByContext = (search?: ProductSearch) => {
  const [merchants, setMerchants] = useState<Readonly<Record<string, readonly MerchantHits[]>>>({});
  const wanted = search ? `${search.key} ${search.value}` : '';
  const pages = usePages<ProductRecord, SearchPlace>(
    async (next) => {
      if (!search) return { items: [] };
      const page = await searchProducts(search, next);
      // A search at one supplier may name only that supplier, but the owner chooses from all of them.
      setMerchants((known) => (search.merchantId && known[wanted] ? known : { ...known, [wanted]: page.merchants }));
      return page;
    },
    search ? JSON.stringify(search) : false,
  );
  return { ...pages, merchants: merchants[wanted] ?? nobody };
};
