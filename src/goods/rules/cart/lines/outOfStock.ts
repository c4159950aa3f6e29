import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { isDeletedProduct, isHidden } from '@/goods/rules/products/stock';

/** Why a product can't be ordered. */
type RemoveType = 'unavailable' | 'deleted' | 'hidden';

type Ids = readonly (string | null)[] | null;

/**
 * The products in a cart that can't be ordered now. The service sends either their own ids or their mother product ids.
 */
export interface StockAnswer {
  unavailable_mother_product_ids?: Partial<Record<RemoveType | `${RemoveType}_ids`, Ids>> | null;
}

/** A line of the cart that can't be ordered any more. */
export interface OutOfStockEntry extends CartProductEntry {
  removeType: RemoveType;
}

/** The screen lists the unavailable products first, then the deleted ones, and the hidden ones last. */
const removeTypes: readonly RemoveType[] = ['unavailable', 'deleted', 'hidden'];

/** The fields that mark a product for each `RemoveType`. If a product has several types, the first one counts. */
const marks = {
  deleted: { is_disabled: 1 },
  hidden: { isHide: '1', IsAvailableFromHidePromo: 0 },
  unavailable: { is_available: 0 },
} as const satisfies Record<RemoveType, Partial<ProductRecord>>;
const strongestFirst = Object.keys(marks) as RemoveType[];

/** The service's answer lists products that can't be ordered. Returns the cart lines of these products, each once. */
export const getOOSProducts = (
  { unavailable_mother_product_ids: named }: StockAnswer,
  productList: readonly CartProductEntry[],
): OutOfStockEntry[] => {
  const ids = (type: RemoveType) =>
    new Set([named?.[type], named?.[`${type}_ids`]].flatMap((list) => list ?? []).map(String));
  const groups = strongestFirst.map((type) => ({ type, ids: ids(type) }));
  const entries = productList.flatMap((entry) => {
    const { id, mother_product_id } = entry.productInfo;
    const group = groups.find((one) => one.ids.has(String(id)) || one.ids.has(String(mother_product_id)));
    return group ? [{ ...entry, removeType: group.type }] : [];
  });
  return removeTypes.flatMap((type) => entries.filter(({ removeType }) => removeType === type));
};

/**
 * Marks the products and packs that can't be ordered any more. If nothing in a product is marked, the result contains
 * the same object, not a copy.
 */
export const withOutOfStockMarks = (
  products: readonly ProductRecord[],
  entries: readonly OutOfStockEntry[],
): ProductRecord[] => {
  const types = new Map(entries.map(({ productInfo, removeType }) => [productInfo.id, removeType]));
  const mark = (pack: ProductRecord): ProductRecord => {
    const type = types.get(pack.id);
    return type ? { ...pack, ...marks[type] } : pack;
  };
  return products.map((product) => {
    const { wholesale, wholesaleItems } = product;
    if (![product, ...(wholesale ?? []), ...(wholesaleItems ?? [])].some(({ id }) => types.has(id))) return product;
    const marked: ProductRecord = {
      ...mark(product),
      ...(wholesale && { wholesale: wholesale.map(mark) }),
      ...(wholesaleItems && { wholesaleItems: wholesaleItems.map(mark) }),
    };
    const packs = [marked, ...(marked.wholesaleItems ?? [])];
    return { ...marked, isTotalOutOfStock: packs.every((pack) => isHidden(pack) || isDeletedProduct(pack)) };
  });
};

/**
 * Describes the cart lines that are out of stock. Two events contain this description: one says that the owner sees
 * these lines, the other is about the order.
 */
export const outOfStockReport = (entries: readonly OutOfStockEntry[]) => ({
  'items flagged to be removed': entries
    .map(({ productInfo }) => productInfo.mother_product_id || productInfo.id)
    .filter(Boolean)
    .join(),
  'item quantity for flagged items': entries.map(({ quantity }) => quantity).join(),
  'item price for flagged items': entries.map(({ productInfo }) => productInfo.modifiedPrice).join(),
});
