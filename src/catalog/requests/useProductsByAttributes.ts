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

/** `withdrawnIds` are those of the products asked for that can't be had any more. */
type OnProducts = (
  products: readonly ProductRecord[],
  merchants: readonly MerchantHits[],
  withdrawnIds: readonly string[],
) => unknown;

/** A list as far as it has come. */
interface List {
  request: ProductsRequest;
  products: readonly ProductRecord[];
  next?: NextProducts;
}

/**
 * Asks for products by their ids, a category, a supplier or a search, and hands them over priced. Each question begins
 * a new list; what still comes for the one before is dropped.
 * @public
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

    /** Ends with whether the page has come. */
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
        // The pages of a category stay in their order.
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
        /** Stored products will do, if they are there with all their packs. */
        canBeStored?: boolean,
      ) => load({ request: { input, wanted, variables, canBeStored }, products: [] }),

      /** The next page of that list, joined to it. One that fails leaves the list as it is, and can be asked again. */
      getMoreProductsByAttributes: async () => latest?.next !== undefined && !isOut && load(latest),
    };
  });

  return { ...state, ...operations };
};
