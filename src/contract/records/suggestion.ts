import type { ProductRecord, ServerProduct } from './product';
import type { Numeric } from './values';
import type { PromotionRecord } from './voucher';

interface ProductBlockFacts {
  /** "reco_for_you", "custom_list", "order_again" or a kind of sale. */
  type?: string;
  id?: string;
  name?: string;
  borderColor?: string;
  bannerImage?: string;
  merchant?: string;
  /** The products of the block. `priority` is a product's rank. */
  productIds?: readonly { id: string; priority: Numeric }[];
  meta?: unknown;
}

/** A group of products with a title on the home screen. */
export interface ProductBlockRecord extends ProductBlockFacts {
  products?: readonly ProductRecord[];
}

/** The text below the supplier's name on a tile of the home screen. */
export interface MerchantNudge {
  merchant_id?: string;
  text?: string;
}

/** The server's suggestions for a store. Only the parts that the app asked for are set. */
export interface SuggestionBlock {
  product_block?: (ProductBlockFacts & { products?: readonly ServerProduct[] }) | null;
  promotions?: readonly PromotionRecord[] | null;
  upcoming_promotions?: readonly PromotionRecord[] | null;
  merchant_nudge?: MerchantNudge | null;
}
