import type { ProductRecord } from '@/contract/records/product';
import { isLowStock } from '@/goods/rules/products/items';
import { isHidden } from '@/goods/rules/products/stock';

type CardState = 'outOfStock' | 'inCart' | 'priceMovement' | 'lowInStock' | 'available';

interface Card {
  /** The product, then its other packs. */
  variants: readonly ProductRecord[];
  isInCart: boolean;
  hasPriceMovement: boolean;
}

/** Nothing of it can be ordered now. Packs that aren't sold any more are not among these. */
export const areSoldOut = (variants: readonly ProductRecord[]) => variants.every(isHidden);

/** What the foot of a product's card offers: the first of these that holds. */
export const getCardState = ({ variants, isInCart, hasPriceMovement }: Card): CardState => {
  if (areSoldOut(variants)) return 'outOfStock';
  if (isInCart) return 'inCart';
  if (hasPriceMovement) return 'priceMovement';
  return isLowStock(variants) ? 'lowInStock' : 'available';
};

/** The product without its packs, then these: each is a row of its card and of its details. */
export const getVariants = ({ wholesaleItems, ...product }: ProductRecord): readonly ProductRecord[] => [
  product,
  ...(Array.isArray(wholesaleItems) ? wholesaleItems.filter((pack) => pack && typeof pack === 'object') : []),
];
