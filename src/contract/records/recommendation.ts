import type { Flag, JsonText } from './values';

interface RecommendationFacts {
  id: string;
  /** What is recommended: "product", "category" or "merchant". */
  recommendation_attribute?: string;
  segment_id?: string;
  /**
   * The kind of place that shows the recommendation: "screen_name", "merchant", "category", "mega_category" or
   * "sub_category".
   */
  target_attribute?: string;
  target_value?: string;
  updated_at?: string;
  name?: string;
  image?: string;
  border_color?: string;
}

export interface ServerRecommendation extends RecommendationFacts {
  /** The ids of the recommended things, with commas between them. */
  recommendation_value?: string | null;
  is_deleted?: Flag | boolean | string | null;
  /** A `RecommendationMeta`. */
  meta?: JsonText | null;
}

export interface RecommendationMeta {
  featuredCategoriesImages?: string[];
  /** The supplier whose products are recommended, if `recommendation_merchant` is missing. */
  merchant?: string;
  /** The supplier whose products are recommended. */
  recommendation_merchant?: string;
}

/** A recommendation as the device stores it. */
export interface RecommendationRecord extends RecommendationFacts {
  /** The ids of the recommended things, such as "'12','15'". */
  recommendation_value: string;
  is_deleted: number | string | boolean;
  featuredCategoriesImages: readonly string[];
  merchant_id: string;
  /** The supplier whose products are recommended. */
  recommendation_merchant?: string;
}
