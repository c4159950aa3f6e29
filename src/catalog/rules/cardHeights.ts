import type { ProductRecord } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { isTotalSKUOOS } from '@/goods/rules/products/stock';

// This file calculates the minimum height of a product's card. If the product's name has two lines, the card is higher.

const line = 20;
const packRow = 24;
const picture = 72;
const button = 44;
const gap = 8;
const padding = 2 * 12;

const footers = {
  list: { soldOut: button + gap, inCart: button + gap, priceMovement: 32 + gap, lowInStock: button, add: button + gap },
  /** The heights of the tag above the button, of the button, and of the link to other suppliers below the button. */
  search: { tag: line, button, link: line + 2 * gap },
};

interface Footer {
  isSearch?: boolean;
  product?: Partial<ProductRecord>;
  showPriceMovementPill?: boolean;
  isLowInStock?: boolean;
  isAlreadyInCart?: boolean;
  /** True if all shops are searched. */
  isUniversalSearch?: boolean;
}

/** @public */
export const getProductFooterHeight = ({ isSearch, product = {}, ...state }: Footer) => {
  const { list, search } = footers;
  const { showPriceMovementPill, isLowInStock, isAlreadyInCart, isUniversalSearch } = state;
  const isSoldOut = isTotalSKUOOS(product);
  if (!isSearch) {
    if (isSoldOut) return list.soldOut;
    if (isAlreadyInCart) return list.inCart;
    if (showPriceMovementPill) return list.priceMovement;
    return isLowInStock ? list.lowInStock : list.add;
  }
  const link = product.is_sold_by_multiple_sellers ? search.link : 0;
  if (isSoldOut) return (isUniversalSearch ? search.tag : 0) + search.button + link + gap;
  if (isAlreadyInCart) return search.button + gap;
  return search.button + (link && search.tag + link);
};

interface Card extends Omit<Footer, 'product'> {
  /** The product, followed by its other packs. */
  variants: readonly Partial<ProductRecord>[];
  /** True if the card has a banner above the picture. The banner makes the card higher. */
  isNew?: boolean;
  offset?: number;
}

/** @public */
export const getProductCardHeight = ({ variants, isNew, offset = 0, ...state }: Card) => {
  const [product = {}] = variants;
  const details = line + (state.isSearch && !isEmpty(product.size) ? line : 0) + variants.length * packRow;
  const body = Math.max(details, state.isSearch ? picture : 0) + (isNew ? line : 0);
  return body + getProductFooterHeight({ ...state, product }) + padding + gap + offset;
};
