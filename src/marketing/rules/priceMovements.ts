import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { SORTING_ORDERS } from '@/contract/requests';
import { isInBetween } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isHidden } from '@/goods/rules/products/stock';
import {
  isFlashSaleContentCard,
  isPriceDownCard,
  isPriceUpCard,
  isSevenAmFlashSaleContentCard,
} from './contentCardKinds';

type Cards = readonly ContentCardRecord[];
/** Each record is a product in one of its pack sizes. */
type Packs = readonly ProductRecord[];

interface PriceMovement {
  priceMovementCard: Partial<ContentCardRecord>;
  /** The pack that the card is for. */
  priceMovementProduct: Partial<ProductRecord>;
}

const noMovement: PriceMovement = { priceMovementCard: {}, priceMovementProduct: {} };

/** How much the price of a card's pack has gone up. It is 0 if the pack isn't in the list, or its old price is missing. */
const riseOf = ({ productId, beforePrice }: ContentCardRecord, packs: Packs) => {
  const pack = packs.find(({ id }) => id === productId);
  return pack && beforePrice ? toNumber(pack.price) - beforePrice : 0;
};
// A card can be older than the latest price, so it counts only if the price still differs in its direction.
export const isValidPriceUpCard = (card: ContentCardRecord, packs: Packs) =>
  isPriceUpCard(card) && riseOf(card, packs) > 0;
export const isValidPriceDownCard = (card: ContentCardRecord, packs: Packs) =>
  isPriceDownCard(card) && riseOf(card, packs) < 0;

/**
 * The cards for these products that are valid now, and the cards for the supplier's flash sales. For flash sales, only
 * `is_active` counts, and not the time.
 */
export const getContentCards = (
  cards: Cards,
  templateIds: readonly string[] = [],
  merchantId?: string,
  packs: Packs = [],
) =>
  cards.filter((card) => {
    if (isFlashSaleContentCard(card) || isSevenAmFlashSaleContentCard(card)) {
      if (card.is_active && card.merchant === merchantId) return true;
    }
    const isWanted =
      templateIds.includes(card.productTemplateId ?? '') ||
      isValidPriceUpCard(card, packs) ||
      isValidPriceDownCard(card, packs);
    return isWanted && isInBetween(card.start_time, card.end_time);
  });

/**
 * Sorts the cards in the order of `productIds`. Leaves out a product if two of its cards have the same `created_at`,
 * because it is unclear which card is newer.
 */
export const getValidPriceMovementContentCards = (
  cards: Cards,
  productIds: readonly string[],
  excludedIds: readonly string[],
) => {
  const isClear = ({ productId }: ContentCardRecord) => {
    const own = cards.filter((card) => card.productId === productId);
    return new Set(own.map(({ created_at }) => created_at)).size === own.length;
  };
  return orderBy(
    cards.filter((card) => isClear(card) && !excludedIds.includes(card.productId ?? '')),
    [({ productId = '' }) => productIds.indexOf(productId), 'created_at'],
    [SORTING_ORDERS.ASC, SORTING_ORDERS.DESC],
  );
};

/** The price of a product can't go up and down at the same time. So if there are cards for both, this returns none. */
export const getPriceMovementContentCardsForProducts = (cards: Cards, packs: Packs) => {
  const up = cards.filter(isPriceUpCard);
  const down = cards.filter(isPriceDownCard);
  if (!packs.length || !up.length === !down.length) return [];
  const ids = orderBy(packs, [({ price }) => toNumber(price)]).map(({ id }) => id);
  const hidden = packs.filter(isHidden).map(({ id }) => id);
  return getValidPriceMovementContentCards(up.length ? up : down, ids, hidden);
};

/** The price change that the app shows for a product. If several packs have one, the cheapest pack counts. */
export const getPriceMovementContentCard = (cards: Cards = [], packs: Packs = []): PriceMovement => {
  const [priceMovementCard] = getPriceMovementContentCardsForProducts(cards, packs);
  const priceMovementProduct = packs.find(({ id }) => id === priceMovementCard?.productId);
  return priceMovementCard && priceMovementProduct ? { priceMovementCard, priceMovementProduct } : noMovement;
};

/** The price change of a single pack. `cards` can also contain the cards of other products. */
export const getPriceMovmentContentCardForProduct = (cards: Cards, product: ProductRecord) =>
  getPriceMovementContentCard(getContentCards(cards, [], product.merchant_id, [product]), [product]);

/** @public */
export const getPriceMovementArgsForAllConfigsOfProduct = (cards: Cards, product: ProductRecord) => {
  const packs = [product, ...(product.wholesaleItems ?? [])];
  const own = getPriceMovementContentCardsForProducts(getContentCards(cards, [], product.merchant_id, packs), packs);
  return { price_up: own.filter(isPriceUpCard).length, price_down: own.filter(isPriceDownCard).length };
};

/** Counts how many prices in a list have gone up, and how many have gone down. @public */
export const getPriceMovementArgs = (cards: Cards, products: Packs) =>
  products.reduce(
    (sum, product) => {
      const own = getPriceMovementArgsForAllConfigsOfProduct(cards, product);
      return { price_up: sum.price_up + own.price_up, price_down: sum.price_down + own.price_down };
    },
    { price_up: 0, price_down: 0 },
  );
