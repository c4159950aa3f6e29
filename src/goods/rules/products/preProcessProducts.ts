import type { BundleItem, ProductRecord, ServerProduct } from '@/contract/records/product';
import { parseGqlProducDeltaMeta } from '@/core/values/products';
import { convertBooleanToNumber } from '@/core/values/typeTests';

/** Copies the fields of a product's `meta` into the product. They replace fields with the same name. */
const withMeta = <P extends { meta?: BundleItem['meta'] }>(product: P) => {
  const { category_id, brand_id, sub_category_id, ...attributes } = parseGqlProducDeltaMeta(product.meta);
  return {
    ...product,
    fmcg_category_id: category_id,
    fmcg_brand_id: brand_id,
    fmcg_sub_category_id: sub_category_id,
    ...attributes,
  };
};

const normalise = ({ wholesale: _, bundleProducts, ...product }: ServerProduct): ProductRecord =>
  withMeta({
    ...product,
    is_available: convertBooleanToNumber(product.is_available),
    is_disabled: convertBooleanToNumber(product.is_disabled),
    is_single: convertBooleanToNumber(product.is_single),
    is_new: convertBooleanToNumber(product.is_new),
    is_preloaded: convertBooleanToNumber(product.is_preloaded),
    ...(bundleProducts && { bundleProducts: bundleProducts.map(withMeta) }),
  });

/** Changes products of the server into the form that the app uses. */
export const preProcessProducts = (products?: readonly ServerProduct[] | null): ProductRecord[] =>
  (products ?? []).map((product) => ({
    ...normalise(product),
    wholesale: (product.wholesale ?? []).map(normalise),
  }));
