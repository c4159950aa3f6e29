import type { MarketingToolItem } from './marketingTool';
import type { Numeric } from './values';

type CategoryNamespace = 'category' | 'mega_category' | 'sub_category';

/** A category of the catalog. `namespace` is its level. */
export interface CategoryRecord {
  __typename?: string;
  id: string;
  merchant_id?: string | null;
  name?: string;
  namespace?: CategoryNamespace;
  image?: string;
  /** The ids of the parents: mega categories for a category, and categories for a sub-category. */
  related_tags?: string[];
  category_box_color?: string;
  category_text_color?: string;
  is_age_restricted?: boolean;
  category_id?: string;
  disclaimer?: { info?: string; header?: string; description?: string; confirmation?: string } | null;
  subCategories?: CategoryRecord[];

  // Only on a recommended category
  featuredImage?: string;
  isFeaturedCategory?: boolean;
  recommendation_id?: string | null;
  featuredCategoryIds?: string[];
}

/** A tile in a grid of categories. It opens a category, a list of products, or more tiles. */
export interface CategoryTile extends CategoryRecord {
  description?: string;
  code?: string;
  /** "local" for tiles that the app makes itself. */
  type?: string;
  user_link?: string;

  // Only on a tile that opens a list of products chosen by the app's maker
  isFeaturedCustomList?: boolean;
  title?: string;
  customListName?: string;
  borderColor?: string;
  ids?: MarketingToolItem[];
  banner?: string | null;
  end_time?: string;
  show_timer?: Numeric;
}
