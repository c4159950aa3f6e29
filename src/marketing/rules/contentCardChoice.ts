import { CUSTOM_LIST_MULTIPLE } from '@/contract/catalog';
import { Metrics } from '@/contract/promotions';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { SORTING_ORDERS } from '@/contract/requests';
import { isInBetween } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import {
  getDiscountedPrice,
  getFormattedPesos,
  isPotentialDiscountPromo,
  tokaraRoundedDown,
} from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import {
  getFlashSaleProductFromAllConfigs,
  saleOf,
  splitSevenAmAndNormalFlashSaleProducts,
} from '@/goods/rules/deals/flashSales';
import { isDiscountVoucher, isRebateVoucher } from '@/goods/rules/deals/kinds';
import { getPromoDetails } from '@/goods/rules/deals/promoDetails';
import { getMOQText } from '@/goods/rules/products/items';
import { texts } from '@/marketing/texts';
import { isFlashSaleContentCard, isPillContentCard, isSevenAmFlashSaleContentCard } from './contentCardKinds';

type Card = ContentCardRecord;

export const CONFIG_CONTENT_CARD_TYPES = {
  MIN_QTY: 'MIN_QTY',
  PROMOS: 'PROMOS',
  SUPPLIER_PROMOS: 'SUPPLIER_PROMOS',
  CONFIG_CONTENT_CARD: 'CONFIG_CONTENT_CARD',
} as const;

/** The line of text under a product. If the text is empty, there is no line. */
interface ContentCardData {
  formattedText: string;
  type: keyof typeof CONFIG_CONTENT_CARD_TYPES | '';
  /** True if the ordered quantity is enough for the reward. */
  isPromoApplied: boolean;
  /** The card that sets the colours of the text. */
  contentCard: Card | null;
}

const line = (
  type: ContentCardData['type'],
  formattedText = '',
  contentCard: Card | null = null,
  isPromoApplied = false,
): ContentCardData => ({ formattedText, type, isPromoApplied, contentCard });

type Product = Partial<ProductRecord>;

/** Coins are rounded down to the centavo. */
const coins = (amount: number) => getFormattedPesos(tokaraRoundedDown(amount));

/**
 * The promotion that the line under a product describes. A discount is used only if the product has no promotion in
 * `promoData`.
 */
export const getConfigContentCardPromo = ({ promoData, potentialDiscountPromo }: Product) =>
  (isEmpty(promoData) ? potentialDiscountPromo : promoData) ?? {};

export const getDefaultConfigContentCardData = (product: Product, orderQuantity = 0): ContentCardData => {
  const promo = getConfigContentCardPromo(product);
  const { potentialRebate, actualRebate, potentialDiscount, actualDiscount } = getPromoDetails({
    promo,
    orderQuantity,
    product,
  });
  const target =
    promo.metric === Metrics.ORDER_QUANTITY
      ? String(toNumber(promo.target_value) || 1)
      : getFormattedPesos(toNumber(promo.target_value) || getDiscountedPrice(product.price, product.discountRate));
  const write = () => {
    // Some promotions name their reward only in words.
    if (toNumber(promo.rebate_value) <= 0) return promo.voucher_value ?? '';
    if (isRebateVoucher(promo))
      return actualRebate > 0
        ? texts.getCompletedRebateRewardText(coins(actualRebate))
        : texts.getRebateContentCardText(target, coins(potentialRebate));
    if (isDiscountVoucher(promo))
      return actualDiscount > 0
        ? texts.getCompletedDiscountRewardText(getFormattedPesos(actualDiscount))
        : texts.getDiscountContentCardText(getFormattedPesos(potentialDiscount));
    return '';
  };
  return line('PROMOS', write(), null, actualDiscount > 0 || actualRebate > 0);
};

/**
 * Returns the line under a product. It shows the first of these that applies: the minimum quantity, the product's
 * promotion, the supplier's card, the general card.
 */
export const getConfigContentCardData = ({
  product = {},
  orderQuantity = 0,
  supplierContentCard,
  configContentCard,
  showMinQty = false,
}: {
  product?: Product;
  orderQuantity?: number;
  supplierContentCard?: Card;
  configContentCard?: Card;
  showMinQty?: boolean;
}): ContentCardData => {
  const quantity = toNumber(product.min_qty);
  if (showMinQty && quantity > 1 && orderQuantity < quantity) return line('MIN_QTY', getMOQText({ quantity }));
  if (!isEmpty(product.promoData) || isPotentialDiscountPromo(product.potentialDiscountPromo?.rebate_value))
    return getDefaultConfigContentCardData(product, orderQuantity);
  if (supplierContentCard) return line('SUPPLIER_PROMOS', supplierContentCard.body_text, supplierContentCard);
  return configContentCard ? line('CONFIG_CONTENT_CARD', configContentCard.body_text, configContentCard) : line('');
};

/** True if a card is for this product, and is valid now. */
export const isCardOf = (card: Card, { product_template_id }: Product) =>
  card.productTemplateId === product_template_id && isInBetween(card.start_time, card.end_time);

/** If a card belongs to one supplier, it is shown only with that supplier's products. */
const isOfSupplier = ({ merchant }: Card, { merchant_id }: Product) =>
  isEmpty(merchant) || merchant === CUSTOM_LIST_MULTIPLE || merchant === merchant_id;

/** The supplier's own card for a product: the most important one, or the newest of several equally important ones. */
export const getSupplierContentCard = ({
  product,
  supplierContentCards = [],
}: {
  product?: Product;
  supplierContentCards?: readonly Card[];
}): Card | undefined =>
  product?.product_template_id
    ? orderBy(
        supplierContentCards.filter((card) => isCardOf(card, product) && isOfSupplier(card, product)),
        [({ priority }) => toNumber(priority), 'created_at'],
        [SORTING_ORDERS.ASC, SORTING_ORDERS.DESC],
      )[0]
    : undefined;

/**
 * The card of the sale that a product is part of. The early-morning deals have priority over other sales. The card's
 * `end_time` is the end of the sale.
 */
export const getFlashSaleContentCard = (
  cards: readonly Card[],
  flashSaleProducts: readonly ProductRecord[],
  templateIds: readonly string[],
): { flashSaleContentCard?: Card; flashSaleProduct?: ProductRecord } => {
  const { sevenAmFlashSaleProducts, normalFlashSaleProducts } =
    splitSevenAmAndNormalFlashSaleProducts(flashSaleProducts);
  const choose = (products: readonly ProductRecord[], isOfSale: (card: Card) => boolean) => {
    const product = products.find(({ product_template_id = '' }) => templateIds.includes(product_template_id));
    const card = cards.find(isOfSale);
    return product && card && { product, card };
  };
  const chosen =
    choose(sevenAmFlashSaleProducts, isSevenAmFlashSaleContentCard) ??
    choose(normalFlashSaleProducts, isFlashSaleContentCard);
  const flashSaleProduct = chosen && getFlashSaleProductFromAllConfigs(chosen.product);
  if (!flashSaleProduct) return {};
  return {
    flashSaleContentCard: { ...chosen.card, end_time: saleOf(flashSaleProduct)?.display_end_time },
    flashSaleProduct,
  };
};

/** The small buttons ("pills") in this location that open the early-morning deals. */
export const getSevenAmContentCards = (cards: readonly Card[], location: string) =>
  cards.filter(
    (card) => isPillContentCard(card) && card.pill_location === location && isInBetween(card.start_time, card.end_time),
  );
