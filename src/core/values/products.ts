import { PromoType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import { parseJSONObjectString } from './json';
import { toNumber } from './numbers';

interface TaggedProduct {
  skuAvailable?: unknown;
  skuHide?: unknown;
  is_new?: unknown;
  promoData?: ProductRecord['promoData'] | null;
}

/** The product's tags for analytics events, such as "Promo|New|". */
export const resolveProductTag = ({ skuAvailable, skuHide, is_new, promoData }: TaggedProduct) => {
  const { promotion_id, promo_type = '', target_value = 0 } = promoData ?? {};
  const isSponsored = promo_type === PromoType.SPONSORED_PRODUCT;
  const tags = {
    Promo: promotion_id,
    'Out of Stock': skuAvailable !== 1 || skuHide === '1',
    New: is_new === 1,
    Super_Deals: toNumber(target_value) > 0 && (isSponsored || promo_type === PromoType.DYNAMIC_REBATE),
    Sponsored: isSponsored,
  };
  return Object.entries(tags)
    .map(([tag, holds]) => (holds ? `${tag}|` : ''))
    .join('');
};

interface ProductMeta {
  category_id?: string;
  sub_category_id?: string;
  brand_id?: string;
  [attribute: string]: unknown;
}

/** The attributes in a product's `meta`. */
export const parseGqlProducDeltaMeta = (meta: unknown) => parseJSONObjectString<ProductMeta>(meta);
