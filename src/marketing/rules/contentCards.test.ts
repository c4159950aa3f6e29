import { ContentCardType } from '@/contract/catalog';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { getConfigContentCardData, getFlashSaleContentCard, getSupplierContentCard } from './contentCardChoice';
import {
  getPriceMovementArgs,
  getPriceMovementContentCard,
  getPriceMovmentContentCardForProduct,
} from './priceMovements';

const pack = (id: string, price: number, more: Partial<ProductRecord> = {}): ProductRecord => ({
  id,
  price,
  product_template_id: 'template',
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  ...more,
});
const now = { start_time: '2020-01-01 00:00:00', end_time: '2120-01-01 00:00:00' };
const ended = { ...now, end_time: '2021-01-01 00:00:00' };
const card = (id: string, productId: string, created_at = '2026-01-01', type = 'PRICE UP'): ContentCardRecord => ({
  id,
  productId,
  created_at,
  type,
  beforePrice: type === 'PRICE UP' ? 1 : 1000,
  ...now,
});
const packs = [pack('box', 200), pack('piece', 10), pack('sachet', 5, { is_available: 0 })];

test.each<[string, ContentCardRecord[], string | undefined]>([
  ['of the cheapest pack', [card('1', 'box'), card('2', 'piece')], '2'],
  ['that is the newest', [card('1', 'piece'), card('2', 'piece', '2026-02-01')], '2'],
  ['of a pack that can be had', [card('1', 'sachet'), card('2', 'box')], '2'],
  ['only where prices don’t go both ways', [card('1', 'box'), card('2', 'piece', '', 'PRICE DOWN')], undefined],
  ['only where cards don’t contradict each other', [card('1', 'box'), card('2', 'box')], undefined],
])('a product shows the price movement %s', (_, cards, expected) => {
  expect(getPriceMovementContentCard(cards, packs).priceMovementCard.id).toBe(expected);
  const counted = getPriceMovementArgs(cards, [{ ...packs[0]!, wholesaleItems: packs.slice(1) }]);
  expect(counted.price_up > 0).toBe(expected !== undefined);
});

test.each([
  ['has moved back since', 300],
  ['has no older one beside it', undefined],
])('a price that %s has no card', (_, beforePrice) => {
  const cards = [{ ...card('1', 'box'), beforePrice }];
  expect(getPriceMovmentContentCardForProduct(cards, packs[0]!).priceMovementCard.id).toBeUndefined();
});

const coins = { promo_type: 'DYNAMIC_REBATE', rebate_type: 'ABSOLUTE', rebate_value: 5, metric: 'order_quantity' };
const promoted = pack('1', 10, { min_qty: 6, promoData: { ...coins, target_value: 3 } });
const onAnyOrder = pack('2', 10, { promoData: { ...coins, target_value: 0 } });
const supplierContentCard = { body_text: 'From the supplier' };
const configContentCard = { body_text: 'From the maker' };

test.each([
  ['the least quantity first', { product: promoted, orderQuantity: 5, showMinQty: true }, 'MIN_QTY', false],
  ['what is still to be done for the coins', { product: promoted, orderQuantity: 2 }, 'PROMOS', false],
  ['what the first piece brings', { product: onAnyOrder }, 'PROMOS', false],
  ['the coins that are earned', { product: promoted, orderQuantity: 3, supplierContentCard }, 'PROMOS', true],
  ['the supplier’s message', { supplierContentCard, configContentCard }, 'SUPPLIER_PROMOS', false],
  ['the maker’s', { configContentCard }, 'CONFIG_CONTENT_CARD', false],
  ['nothing', {}, '', false],
])('the line under a product says %s', (_, given, type, isPromoApplied) => {
  expect(getConfigContentCardData(given)).toMatchObject({ type, isPromoApplied });
});

test.each([
  [
    'coins for the lowered price',
    { ...coins, metric: 'order_value', target_value: 500 },
    'Bumili ng ₱500.00 para sa ₱5.00 na balik',
  ],
  [
    'what it really saves',
    { promo_type: 'DISCOUNT', rebate_type: 'PERCENTAGE', rebate_value: 4 },
    'Tipid ka ng ₱35.82',
  ],
])('on a product with a discount, the line names %s', (_, promoData, text) => {
  const product = pack('1', 9.95, { discountRate: 15, promoData });
  expect(getConfigContentCardData({ product, orderQuantity: 24 }).formattedText).toBe(text);
});

test('a reward that a promotion names only in words is shown in these words', () => {
  const product = pack('1', 10, { promoData: { ...coins, rebate_value: 0, voucher_value: 'A free glass' } });
  expect(getConfigContentCardData({ product }).formattedText).toBe('A free glass');
});

test('a product shows the most important valid card of its own supplier, and the newer one of two equal cards', () => {
  const of = (id: string, priority: number, created_at: string, merchant = '1') => ({
    id,
    priority,
    created_at,
    merchant,
    productTemplateId: 'template',
    ...now,
  });
  const supplierContentCards = [of('1', 2, '2026-03'), of('2', 1, '2026-01'), of('3', 1, '2026-02')];
  const product = { ...packs[0], merchant_id: '1' };
  const others = [of('4', 0, '2026-04', '2'), { ...of('5', 0, '2026-05'), ...ended }];
  expect(getSupplierContentCard({ product, supplierContentCards: [...others, ...supplierContentCards] })?.id).toBe('3');
});

test('the countdown of a sale ends with the sale, even if the product also gives coins for longer', () => {
  const promo = (promotion_id: string, day: string) => ({
    promotion_id,
    display_start_time: '2026-01-01 00:00:00',
    display_end_time: `${day} 12:00:00`,
  });
  const product = pack('box', 200, {
    promoData: promo('coins', '2026-02-01'),
    potentialDiscountPromo: promo('sale', '2026-01-01'),
  });
  const { flashSaleContentCard } = getFlashSaleContentCard(
    [{ type: ContentCardType.FLASH_SALE }],
    [product],
    ['template'],
  );
  expect(flashSaleContentCard?.end_time).toBe('2026-01-01 12:00:00');
});
