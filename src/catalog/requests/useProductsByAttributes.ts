import { useState } from 'react';
import type { ProductRecord } from '@/contract/records/product';
import { eachIdOnce } from '@/core/values/lists';
import { GET_PRODUCTS_INPUT_PARAMS, type ProductsInput } from '@/goods/rules/productConstants';
import { sortProducts } from '@/goods/rules/products/orders';
import { recordError } from '@/platform/vendors/crashReports';
import { RequestFailure, recordFault } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { useCaller } from '@/services/requests/useCaller';
import { loadProducts } from './loadProducts';
import type { NextProducts, ProductsRequest, ProductsWanted, ProductVariables } from './productsRequest';
import type { MerchantHits } from './searchDocuments';

/** `withdrawnIds` are the ids of requested products that aren't sold any more. */
type OnProducts = (
  products: readonly ProductRecord[],
  merchants: readonly MerchantHits[],
  withdrawnIds: readonly string[],
) => unknown;

/** A list with the products that have loaded so far. */
interface List {
  request: ProductsRequest;
  products: readonly ProductRecord[];
  next?: NextProducts;
}

/**
 * Loads products by ids, category, supplier or search, with their current prices. Each request starts a new list, and
 * answers to earlier requests are ignored. @public
 */
export const useProductsByAttributes = (
  onProducts: OnProducts,
  onError?: (error: RequestFailure) => unknown,
  onNetworkError?: (error: RequestFailure) => unknown,
) => {
  const caller = useCaller({ onProducts, onError, onNetworkError });
  const [state, setState] = useState<{ loading: boolean; cursor?: NextProducts }>({ loading: false });

  const [operations] = useState(() => {
    let latest: List | undefined;
    let isOut = false;

    const tellFailure = async (error: unknown) => {
      if (error instanceof SignInLost) return;
      const failure = error instanceof RequestFailure ? error : new RequestFailure({});
      const { onError, onNetworkError } = caller.callbacks;
      await onError?.(failure);
      if (failure.networkError) await onNetworkError?.(failure);
    };

    /** The result is true if the page has loaded. */
    const load = async (list: List) => {
      const isFirst = latest !== list;
      latest = list;
      isOut = true;
      setState({ loading: true, cursor: list.next });
      const { page, error } = await loadProducts(list.request, list.next).then(
        (page) => ({ page, error: undefined }),
        (error: unknown) => ({ page: undefined, error }),
      );
      if (latest !== list) return false;
      isOut = false;
      if (page) {
        const products = eachIdOnce([...list.products, ...page.items]);
        // Sort the whole list again after each page, but not after the first page, and not in a category.
        const isInOrder = isFirst || list.request.input === GET_PRODUCTS_INPUT_PARAMS.MP_TAG_ID;
        list.products = isInOrder ? products : sortProducts(products);
        list.next = page.next ?? undefined;
      }
      setState({ loading: false, cursor: list.next });
      if (error) recordFault(error);
      try {
        if (page) await caller.callbacks.onProducts(list.products, page.merchants, page.withdrawnIds);
        else if (isFirst) await tellFailure(error);
      } catch (fault) {
        recordError(fault);
      }
      return Boolean(page);
    };

    return {
      getProductsByAttributes: (
        input: ProductsInput,
        wanted: ProductsWanted,
        variables?: ProductVariables,
        /** If true, products that have just loaded with all their packs aren't loaded again. */
        canBeStored?: boolean,
      ) => load({ request: { input, wanted, variables, canBeStored }, products: [] }),

      /**
       * Loads the next page and adds it to the list. If this fails, the list stays, and the page can be loaded again.
       */
      getMoreProductsByAttributes: async () => latest?.next !== undefined && !isOut && load(latest),
    };
  });

  return { ...state, ...operations };
};
