import { useCallback } from 'react';
import { GET_PRODUCTS_INPUT_PARAMS, type ProductsInput } from '@/catalog/rules/productConstants';
import { preProcessProducts } from '@/catalog/rules/products/preProcessProducts';
import { withPromotions } from '@/catalog/rules/products/withPromotions';
import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_PRODUCTS } from './productDocuments';

/** A supplier who has hits for a search, and how many. */
export interface MerchantHits {
  id: string;
  name?: string;
  count?: number;
}

/** `withdrawnIds` are those of the products asked for that can't be had any more. */
type OnProducts = (
  products: readonly ProductRecord[],
  merchants: readonly MerchantHits[],
  withdrawnIds: readonly string[],
) => unknown;

/** Ids, the id of a tag or supplier, the words of a search, or true for new products. */
export type ProductsWanted = string | readonly string[] | true;

interface ProductVariables {
  mpTagId?: string;
  motherProductIds?: readonly string[];
  productTemplateIds?: readonly string[];
  ids?: readonly string[];
  isNew?: boolean;
  isBundle?: boolean;
  merchantId?: string;
  first?: number;
}

const { ID, PRODUCT_TEMPLATE_ID, MOTHER_PRODUCT_ID, MP_TAG_ID, IS_NEW, MERCHANT_ID } = GET_PRODUCTS_INPUT_PARAMS;

const variableNames: { readonly [K in ProductsInput]?: keyof ProductVariables } = {
  [ID]: 'ids',
  [PRODUCT_TEMPLATE_ID]: 'productTemplateIds',
  [MOTHER_PRODUCT_ID]: 'motherProductIds',
  [MP_TAG_ID]: 'mpTagId',
  [IS_NEW]: 'isNew',
  [MERCHANT_ID]: 'merchantId',
};

/** Asks for products by their ids, a category, a supplier or a search, and hands them over priced. */
export const useProductsByAttributes = (
  onProducts: OnProducts,
  onError?: (error: RequestFailure) => unknown,
  onNetworkError?: (error: RequestFailure) => unknown,
) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: { collection?: ServerProduct[] } }, ProductVariables>({
    query: GET_PRODUCTS,
    location: 'GET_PRODUCTS',
    onCompleted: ({ response }) => onProducts(withPromotions(preProcessProducts(response?.collection), []), [], []),
    onError: (error) => {
      onError?.(error);
      if (error.networkError) onNetworkError?.(error);
    },
  });

  const getProductsByAttributes = useCallback(
    async (
      input: ProductsInput,
      wanted: ProductsWanted,
      variables: ProductVariables = {},
      /** Stored products will do, if they are there with all their packs. */
      _canBeStored = false,
    ) => {
      const name = variableNames[input];
      if (!name || (Array.isArray(wanted) && wanted.length === 0)) return void onProducts([], [], []);
      await queryData({ variables: { isBundle: true, ...variables, [name]: wanted } });
    },
    [queryData, onProducts],
  );

  /** The next page of the list that was asked for last. */
  const getMoreProductsByAttributes = useCallback(async () => {}, []);

  return { getProductsByAttributes, getMoreProductsByAttributes, cursor: '', loading };
};
