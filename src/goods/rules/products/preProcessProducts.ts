/*
 * Turns server products into app records by converting flags to numbers and lifting the fields of
 * `meta` onto the record. A product's packs go through the same steps as the product, while the
 * items of a bundle only get their `meta` fields. A missing product list gives an empty one.
 */
import type { BundleItem, ProductRecord, ServerProduct } from '@/contract/records/product';
import { withFields } from '@/core/values/isSame';
import { parseGqlProducDeltaMeta } from '@/core/values/products';
import { convertBooleanToNumber } from '@/core/values/typeTests';

/** The fields of a product's `meta`. They replace the product's own fields with the same name. */
const metaFields = ({ meta }: { meta?: BundleItem['meta'] }) => {
  // These three ids get new names in the result, and the other attributes keep theirs.
  const { category_id, brand_id, sub_category_id, ...attributes } = parseGqlProducDeltaMeta(meta);
  return {
    fmcg_category_id: category_id,
    fmcg_brand_id: brand_id,
    fmcg_sub_category_id: sub_category_id,
    ...attributes,
  };
};

/**
 * The order of the spreads matters: `meta` replaces the converted flags, and `lists` comes last so
 * that `meta` can't replace the converted packs.
 */
const normalise = (product: ServerProduct, lists?: Pick<ProductRecord, 'wholesale' | 'bundleProducts'>) =>
  withFields<ServerProduct | ProductRecord>(product, {
    is_available: convertBooleanToNumber(product.is_available),
    is_disabled: convertBooleanToNumber(product.is_disabled),
    is_single: convertBooleanToNumber(product.is_single),
    is_new: convertBooleanToNumber(product.is_new),
    is_preloaded: convertBooleanToNumber(product.is_preloaded),
    ...metaFields(product),
    ...lists,
  }) as ProductRecord;

/** Changes products of the server into the form that the app uses. */
export const preProcessProducts = (products?: readonly ServerProduct[] | null): ProductRecord[] =>
  (products ?? []).map((product) =>
    normalise(product, {
      wholesale: (product.wholesale ?? []).map((pack) => normalise(pack)),
      ...(product.bundleProducts && {
        bundleProducts: product.bundleProducts.map((item) => withFields(item, metaFields(item))),
      }),
    }),
  );
