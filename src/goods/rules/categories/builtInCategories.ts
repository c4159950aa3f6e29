import { texts } from '@/catalog/texts';
import { CATEGORY_NAMESPACES, FeaturedCategoryID, FeaturedMegaCategoryID } from '@/contract/catalog';
import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import { appStrings } from '@/core/appStrings';

/** The two screens that show a list of categories: the categories screen, and the first screen of an order. */
export const CATEGORIES_LIST_SOURCES = { DEFAULT: 'default', BUY_FLOW: 'buy_flow' } as const;

/** Despite its name, this is the number of all category tiles on the home screen, not of columns. */
export const NUM_COLUMNS_DIRECT_CATEGORIES = 8;
/** The largest number of product lists in the featured section. */
export const MAX_CUSTOM_CATEGORIES_COUNT = 6;
/** The largest number of recommended categories in the featured section. */
export const MAX_FEATURED_CATEGORIES_COUNT = 3;

/**
 * A store gets `cashBackAmount` pesos back if it orders bonus products for at least `cartBonusTargetAmount` pesos from
 * one supplier.
 */
export const CART_BONUS_CATEGORY = {
  cartBonusID: 'cart-bonus-category',
  cartBonusTargetAmount: 3000,
  cashBackAmount: 50,
} as const;

/** A tile that looks like the tile of a category. It opens the list of products that count towards the cart bonus. */
export const cartBonusCategory = {
  id: CART_BONUS_CATEGORY.cartBonusID,
  name: appStrings.CART_BONUS,
  image: 'cartbonuscategory.png',
} satisfies CategoryTile;

/** The tile that opens the list of the products that the store orders most. */
export const myTopItemsFeaturedCategory = {
  id: FeaturedCategoryID,
  name: texts.MY_TOP_ITEMS,
  image: 'mytopitems.png',
  category_box_color: 'transparent',
  related_tags: [FeaturedMegaCategoryID],
} satisfies CategoryTile;

/** The last tile of a grid that doesn't show all categories. */
export const viewMoreCategoryPlaceholder = {
  id: 'view_more_categories',
  name: appStrings.VIEW_MORE,
  description: texts.VIEW_MORE_CATEGORIES,
  user_link: '',
  image: '',
  code: 'view_more_categories',
  type: 'local',
} satisfies CategoryTile;

/** The first section of the catalog. It contains product lists and recommended categories. */
export const featuredMegaCategory = {
  id: FeaturedMegaCategoryID,
  name: texts.FEATURED,
  namespace: CATEGORY_NAMESPACES.MEGA_CATEGORY,
  image: '',
  related_tags: [] as string[],
} satisfies CategoryRecord;

export const isFeaturedMegaCategory = ({ id }: Partial<CategoryRecord> = {}) => id === featuredMegaCategory.id;
export const isBuyLandingCategoryList = (source?: string) => source === CATEGORIES_LIST_SOURCES.BUY_FLOW;
