import type { MarketingToolItem } from './marketingTool';
import type { Numeric } from './values';

type CategoryNamespace = 'category' | 'mega_category' | 'sub_category';

/** A place of the catalog in which products stand. */
export interface CategoryRecord {
  __typename?: string;
  id: string;
  merchant_id?: string | null;
  name?: string;
  namespace?: CategoryNamespace;
  image?: string;
  /** Of a category: its mega categories. Of a sub-category: its categories. */
  related_tags?: string[];
  category_box_color?: string;
  category_text_color?: string;
  is_age_restricted?: boolean;
  category_id?: string;
  disclaimer?: { info?: string; header?: string; description?: string; confirmation?: string } | null;
  subCategories?: CategoryRecord[];

  // As a recommended category
  featuredImage?: string;
  isFeaturedCategory?: boolean;
  recommendation_id?: string | null;
  featuredCategoryIds?: string[];
}

/** What a grid of categories shows: one of them, a list of products, or a way to more. */
export interface CategoryTile extends CategoryRecord {
  description?: string;
  code?: string;
  /** "local" for tiles that the app makes itself. */
  type?: string;
  user_link?: string;

  // A list that the maker has put together
  isFeaturedCustomList?: boolean;
  title?: string;
  customListName?: string;
  borderColor?: string;
  ids?: MarketingToolItem[];
  banner?: string | null;
  end_time?: string;
  show_timer?: Numeric;
}
