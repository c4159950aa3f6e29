import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import { GET_PRODUCTS } from '@/goods/requests/productDocuments';
import { GET_PRODUCTS_INPUT_PARAMS, type ProductsInput } from '@/goods/rules/productConstants';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import type { Page } from '@/services/requests/usePages';
import type { MerchantHits, SearchVariables } from './searchDocuments';

/** What a request looks for: one or more ids, the text of a search, or `true` for new products. */
export type ProductsWanted = string | readonly string[] | true;

export interface ProductVariables {
  mpTagId?: string;
  motherProductIds?: readonly string[];
  productTemplateIds?: readonly string[];
  ids?: readonly string[];
  isNew?: boolean;
  isBundle?: boolean;
  /** If several suppliers sell a product, only the product of this supplier is loaded. */
  merchantId?: string;
  first?: number;
  after?: string;
}

/**
 * Says which products to load. `input` says what `wanted` contains, for example the ids of products or the text of a
 * search.
 */
export interface ProductsRequest<Input extends ProductsInput = ProductsInput> {
  input: Input;
  wanted: ProductsWanted;
  variables?: ProductVariables;
  /** If true, products that have just loaded with all their packs aren't loaded again. */
  canBeStored?: boolean;
}

/** The variables that change from one page to the next. */
export type NextProducts = Pick<ProductVariables & SearchVariables, 'after' | 'merchantId' | 'page'>;

export interface ProductsPage extends Page<ProductRecord, NextProducts> {
  /** The suppliers with results, if this is a search. */
  merchants: readonly MerchantHits[];
  /** The ids of requested products that aren't sold any more, and of their packs. */
  withdrawnIds: readonly string[];
}

const { ID, PRODUCT_TEMPLATE_ID, MOTHER_PRODUCT_ID, MP_TAG_ID, IS_NEW, MERCHANT_ID } = GET_PRODUCTS_INPUT_PARAMS;

const names = {
  [ID]: 'ids',
  [PRODUCT_TEMPLATE_ID]: 'productTemplateIds',
  [MOTHER_PRODUCT_ID]: 'motherProductIds',
  [MP_TAG_ID]: 'mpTagId',
  [IS_NEW]: 'isNew',
  [MERCHANT_ID]: 'merchantId',
} as const satisfies { readonly [K in ProductsInput]?: keyof ProductVariables };

/** One page of the catalog, as the server sends it. */
export const sendGetProducts = async ({ input, wanted, variables }: ProductsRequest<keyof typeof names>) => {
  const { response } = await runOperation<{
    response?: { collection?: readonly ServerProduct[] | null; cursor?: string | null } | null;
  }>({
    query: GET_PRODUCTS,
    location: 'GET_PRODUCTS',
    variables: { isBundle: true, ...variables, [names[input]]: wanted } satisfies ProductVariables,
  });
  const { collection, cursor } = answered(response);
  // Some services name a next page even if there are no more products.
  return { collection: collection ?? [], cursor: (collection?.length && cursor) || undefined };
};
