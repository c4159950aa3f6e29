import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import type { RecommendationRecord } from '@/contract/records/recommendation';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { catalogListItemTypes } from '@/goods/rules/productConstants';
import { isTotalSKUOOS } from '@/goods/rules/products/stock';

const { SUB_CATEGORY, OOS_HEADER, DISCLAIMER } = catalogListItemTypes;
const { cartBonusID } = CART_BONUS_CATEGORY;

interface ProductEntry {
  /** The id of the row. It differs from the product's id, because a product may be in two sections. */
  id: string;
  type: 'PRODUCT';
  product: ProductRecord;
}

export interface SubCategoryEntry {
  id: string;
  type: typeof SUB_CATEGORY;
  label: string;
  banner?: string;
  bannerName?: string;
  /** The id of the recommendation that `banner` comes from. */
  recoId?: string;
  /** True if all products of this sub-category are being restocked. */
  isZeroSKU?: boolean;
}

interface Marker {
  id: string;
  type: typeof OOS_HEADER | typeof DISCLAIMER | typeof cartBonusID;
}

/** A row in a list of products: a product, or a heading or notice above the next products. */
export type ShelfListEntry = ProductEntry | SubCategoryEntry | Marker;

export const isProductEntry = (entry: ShelfListEntry): entry is ProductEntry => entry.type === 'PRODUCT';

export const toEntries = (products: readonly ProductRecord[], section = ''): ProductEntry[] =>
  products.map((product) => ({ id: `${section}/${product.id}`, type: 'PRODUCT', product }));

const marker = (type: Marker['type']): Marker => ({ id: type, type });
export const disclaimerEntry = marker(DISCLAIMER);
export const cartBonusEntry = marker(cartBonusID);
const outOfStockEntry = marker(OOS_HEADER);

type SubCategory = Pick<CategoryRecord, 'id' | 'name'>;

export const subCategoryEntry = ({ id, name = '' }: SubCategory, row?: RecommendationRecord): SubCategoryEntry => ({
  id,
  type: SUB_CATEGORY,
  label: name,
  banner: row?.image,
  bannerName: row?.name,
  recoId: row?.id,
});

export const emptySubCategoryEntry = ({ id, name = '' }: SubCategory): SubCategoryEntry => ({
  id,
  type: SUB_CATEGORY,
  label: name,
  isZeroSKU: true,
});

/** Moves products that are out of stock to the end, under their own heading. */
export const withOutOfStockLast = (entries: readonly ShelfListEntry[]): readonly ShelfListEntry[] => {
  const isOut = (entry: ShelfListEntry) => isProductEntry(entry) && isTotalSKUOOS(entry.product);
  const out = entries.filter(isOut);
  return out.length ? [...entries.filter((entry) => !isOut(entry)), outOfStockEntry, ...out] : entries;
};

/** The numbers of products in a list, for events. */
export const countProducts = (entries: readonly ShelfListEntry[], searchString?: string) => {
  if (!entries.length) return null;
  const products = entries.filter(isProductEntry);
  const productsOos = products.filter(({ product }) => isTotalSKUOOS(product)).length;
  return { productsLoaded: products.length, productsOos, searchString };
};
