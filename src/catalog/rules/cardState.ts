import type { ProductRecord } from '@/contract/records/product';
import { isLowStock } from '@/goods/rules/products/items';
import { isHidden } from '@/goods/rules/products/stock';

type CardState = 'outOfStock' | 'inCart' | 'priceMovement' | 'lowInStock' | 'available';

interface Card {
  /** The product, followed by its other packs. */
  variants: readonly ProductRecord[];
  isInCart: boolean;
  hasPriceMovement: boolean;
}

/** True if no pack can be ordered now. The caller must first remove the packs that aren't sold any more. */
export const areSoldOut = (variants: readonly ProductRecord[]) => variants.every(isHidden);

/** Decides what the lower part of a card offers. If several states apply, the first one in this function counts. */
export const getCardState = ({ variants, isInCart, hasPriceMovement }: Card): CardState => {
  if (areSoldOut(variants)) return 'outOfStock';
  if (isInCart) return 'inCart';
  if (hasPriceMovement) return 'priceMovement';
  return isLowStock(variants) ? 'lowInStock' : 'available';
};

/** The product itself, then its other packs. Each is a row on the product's card and in its details. */
export const getVariants = ({ wholesaleItems, ...product }: ProductRecord): readonly ProductRecord[] => [
  product,
  ...(Array.isArray(wholesaleItems) ? wholesaleItems.filter((pack) => pack && typeof pack === 'object') : []),
];
