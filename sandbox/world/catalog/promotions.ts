import { Metrics, PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRule } from '@/contract/records/voucher';
import { day, hour, utcTime } from '../time';
import { perWorld, type World } from '../world';
import { merchants } from './merchants';
import { productsOf } from './products';

const direct = merchants[0]?.id ?? '1';

const familiesOf = (world: World, brand: string) => [
  ...new Set(
    productsOf(world)
      .filter(({ brand_name, merchant_id }) => brand_name === brand && merchant_id === direct)
      .map(({ mother_product_id }) => mother_product_id ?? ''),
  ),
];

interface Offer {
  id: string;
  name: string;
  kind: keyof typeof PromoType;
  /** A percentage, or pesos with `isAmount`. */
  value: number;
  isAmount?: boolean;
  code?: string;
  rule: PromotionRule;
  /** Of a hidden product: whether it is still shown to those who look for it. */
  showSku?: boolean;
  /** Moments. */
  from: number;
  until: number;
}

const promotion = (world: World, offer: Offer): PromotionRecord => ({
  id: offer.id,
  name: offer.name,
  description: offer.name,
  rules: JSON.stringify([{ merchant: direct, metric: Metrics.ORDER_VALUE, target_value: 0, ...offer.rule }]),
  rewards: '{}',
  promo_type: PromoType[offer.kind],
  rebate_type: offer.isAmount ? RebateType.ABSOLUTE : RebateType.PERCENTAGE,
  rebate_value: offer.value,
  display_start_time: utcTime(offer.from),
  display_end_time: utcTime(offer.until),
  price_start_time: utcTime(offer.from),
  price_end_time: utcTime(offer.until),
  created_at: utcTime(world.startedAt - 7 * day),
  updated_at: utcTime(world.startedAt - 7 * day),
  status: 'ACTIVE',
  campaign_status: 'ACTIVE',
  is_deleted: '0',
  voucher_code: offer.code ?? '',
  voucher_value: offer.isAmount ? `₱${offer.value}` : `${offer.value}%`,
  voucher_description: offer.name,
  per_store_limit: 3,
  max_discount: -1,
  flow: 'fmcg',
  show_sku: offer.showSku,
});

/** What the maker and its suppliers offer for some weeks. */
export const promotionsOf = perWorld((world): PromotionRecord[] => {
  const always = { from: world.startedAt - day, until: world.startedAt + 30 * day };
  return (
    [
      { id: '501', name: '6% off Sabawan', kind: 'DISCOUNT', value: 6, rule: { id: familiesOf(world, 'Sabawan') } },
      { id: '502', name: '4% off Putix', kind: 'DISCOUNT', value: 4, rule: { id: familiesOf(world, 'Putix') } },
      {
        id: '503',
        name: '₱2.50 back on every Kapehan',
        kind: 'DYNAMIC_REBATE',
        value: 2.5,
        isAmount: true,
        code: 'KAPE250',
        rule: { id: familiesOf(world, 'Kapehan') },
      },
      {
        id: '504',
        name: '3% back on ₱500 of Krispoy',
        kind: 'SPONSORED_PRODUCT',
        value: 3,
        code: 'KRISPOY3',
        rule: { id: familiesOf(world, 'Krispoy'), target_value: 500 },
      },
      {
        id: '505',
        name: '₱50 back on a cart of ₱3,000',
        kind: 'DYNAMIC_REBATE',
        value: 50,
        isAmount: true,
        code: 'CART50',
        rule: { rule_type: RuleType.TOTAL_ORDER_CART, target_value: 3000 },
      },
      {
        id: '506',
        name: '₱5 off Linisa',
        kind: 'DISCOUNT',
        value: 5,
        isAmount: true,
        rule: { id: familiesOf(world, 'Linisa') },
      },
      {
        id: '507',
        name: '2% back on Sabawan',
        kind: 'DYNAMIC_REBATE',
        value: 2,
        code: 'SABAW2',
        rule: { id: familiesOf(world, 'Sabawan') },
      },
      { id: '508', name: 'Hidden', kind: 'HIDE', value: 0, rule: { id: familiesOf(world, 'Barakita').slice(0, 1) } },
      {
        id: '509',
        name: 'Hidden, and gone',
        kind: 'HIDE',
        value: 0,
        showSku: false,
        rule: { id: familiesOf(world, 'Barakita').slice(1, 2) },
      },
    ] satisfies Omit<Offer, 'from' | 'until'>[]
  ).map((offer) => promotion(world, { ...always, ...offer, rule: { rule_type: RuleType.PRODUCT, ...offer.rule } }));
});

const morningDeals = perWorld(() => new Map<number, PromotionRecord>());

/** Deals from 7 to 9 each morning: the running one, and the one that comes next. */
export const morningDealsOf = (world: World): PromotionRecord[] => {
  const known = morningDeals(world);
  const today = Math.floor((world.now() + 8 * hour) / day);
  for (const date of [today, today + 1]) {
    if (known.has(date)) continue;
    const from = date * day - hour;
    const rule = { rule_type: RuleType.PRODUCT, id: familiesOf(world, 'Gatasa') };
    const offer = { id: `51${date}`, name: '7 AM Deals: 15% off Gatasa', kind: 'DISCOUNT', value: 15 } as const;
    known.set(date, promotion(world, { ...offer, rule, from, until: from + 2 * hour }));
  }
  return [...known.values()].filter(({ display_end_time }) => String(display_end_time) >= utcTime(world.now()));
};

/** Any promotion by its id, also one that has ended. */
export const promotionOf = (world: World, id: string) =>
  [...promotionsOf(world), ...morningDealsOf(world), ...morningDeals(world).values()].find((one) => one.id === id);
