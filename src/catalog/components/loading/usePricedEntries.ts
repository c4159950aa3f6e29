import { useMemo } from 'react';
import { isProductEntry, type ShelfListEntry } from '@/catalog/rules/shelf/shelfEntries';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';

/** The rows of a list with current prices. Use it for lists that stay open while promotions load, start and end. */
export const usePricedEntries = (entries: readonly ShelfListEntry[]): readonly ShelfListEntry[] => {
  const products = useMemo(() => entries.filter(isProductEntry).map(({ product }) => product), [entries]);
  const priced = usePricedProducts(products);
  return useMemo(() => {
    if (priced.every((product, index) => product === products[index]) && priced.length === products.length)
      return entries;
    const fresh = new Map(priced.map((product) => [product.id, product]));
    return entries.flatMap((entry) => {
      if (!isProductEntry(entry)) return entry;
      const product = fresh.get(entry.product.id);
      if (!product) return [];
      const { subCategory, isPartOfCategoryCaptaincy } = entry.product;
      return { ...entry, product: { ...product, subCategory, isPartOfCategoryCaptaincy } };
    });
  }, [entries, products, priced]);
};
