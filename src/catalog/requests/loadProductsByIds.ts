import { CUSTOM_LIST_MULTIPLE } from '@/contract/catalog';
import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { sortProducts } from '@/goods/rules/products/orders';
import { getFilteredProducts } from '@/goods/rules/products/packs';
import { inOrderOfSuppliers } from '@/goods/rules/products/storedProducts';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { hasCurrentPrice, storeProducts } from '@/goods/state/products/storeProducts';
import { productsSlice } from '@/goods/state/productsSlice';
import { type ProductsPage, type ProductsRequest, sendGetProducts } from './productsRequest';

type ById = ProductsRequest<'id' | 'product_template_id' | 'mother_product_id'>;

const isComplete = ({ wholesale_items, wholesaleItems }: ProductRecord) =>
  (wholesale_items?.length ?? 0) === (wholesaleItems?.length ?? 0);

/** Loads all pages, because an answer to a request by ids is only useful if it is complete. */
const loadAll = async (request: ById) => {
  const collection: ServerProduct[] = [];
  let after: string | undefined;
  do {
    const page = await sendGetProducts({ ...request, variables: { ...request.variables, after } });
    collection.push(...page.collection);
    after = page.cursor;
  } while (after);
  const products = getAssortedProducts({ collection, sortingFn: sortProducts });
  const sold = new Set(products.map(({ id }) => id));
  const withdrawnIds = collection
    .filter(({ id }) => !sold.has(id))
    .flatMap(({ id, wholesale }) => [id, ...(wholesale ?? []).map((pack) => pack.id)]);
  return { products, withdrawnIds };
};

const nothing: Awaited<ReturnType<typeof loadAll>> = { products: [], withdrawnIds: [] };

/**
 * Loads products and packs by their ids, and stores them. If the answer shows that a product isn't sold any more, the
 * product is removed from the app's state. If the answer doesn't contain a product at all, its stored record stays. It is
 * returned, too, unless its price may be old.
 */
export const loadProductsByIds = async ({ input, wanted, variables, canBeStored }: ById): Promise<ProductsPage> => {
  const ids = [wanted].flat().map(String);
  const { merchantId, ...others } = variables ?? {};
  const supplier = merchantId === CUSTOM_LIST_MULTIPLE ? undefined : merchantId || undefined;
  const pick = (products: readonly ProductRecord[]) =>
    getFilteredProducts(
      supplier
        ? products.filter(({ merchant_id }) => String(merchant_id) === String(supplier))
        : inOrderOfSuppliers(products),
      ids,
      input,
    );
  const stored = () => read(productsSlice.selectors.products);

  const current = stored().filter(hasCurrentPrice);
  const complete = canBeStored ? pick(stored()).filter((one) => hasCurrentPrice(one) && isComplete(one)) : [];
  const known = new Set(complete.map((product) => String(product[input])));
  const missing = [...new Set(ids)].filter((id) => !known.has(id));
  const { products, withdrawnIds } = missing.length
    ? await loadAll({ input, wanted: missing, variables: { ...others, merchantId: supplier } })
    : nothing;

  storeProducts(products, withdrawnIds);
  const usable = new Set([...products, ...current].map(({ id }) => id));
  return { items: pick(stored().filter(({ id }) => usable.has(id))), merchants: [], withdrawnIds };
};
