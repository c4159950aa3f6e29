import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import { GET_PRODUCTS } from '@/goods/requests/productDocuments';
import { GET_PRODUCTS_INPUT_PARAMS, type ProductsInput } from '@/goods/rules/productConstants';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import type { Page } from '@/services/requests/usePages';
import type { MerchantHits, SearchVariables } from './searchDocuments';

/** Ids, the id of a tag or supplier, the words of a search, or true for new products. */
export type ProductsWanted = string | readonly string[] | true;

export interface ProductVariables {
  mpTagId?: string;
  motherProductIds?: readonly string[];
  productTemplateIds?: readonly string[];
  ids?: readonly string[];
  isNew?: boolean;
  isBundle?: boolean;
  /** Products that several suppliers sell come from this one alone. */
  merchantId?: string;
  first?: number;
  after?: string;
}

/** What products are asked for by. */
export interface ProductsRequest<Input extends ProductsInput = ProductsInput> {
  input: Input;
  wanted: ProductsWanted;
  variables?: ProductVariables;
  /** Stored products will do, if they are there with all their packs. */
  canBeStored?: boolean;
}

/** The variables in which the request for the next page differs. */
export type NextProducts = Pick<ProductVariables & SearchVariables, 'after' | 'merchantId' | 'page'>;

export interface ProductsPage extends Page<ProductRecord, NextProducts> {
  /** For a search: the suppliers who have hits. */
  merchants: readonly MerchantHits[];
  /** Ids of products that were asked for and can't be had any more, with those of their packs. */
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
  return { collection: collection ?? [], cursor: cursor || undefined };
};
