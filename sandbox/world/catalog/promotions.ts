import { Metrics, PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRule } from '@/contract/records/voucher';
import { day, hour, utcTime } from '../time';
import type { World } from '../world';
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
  display_start_time: utcTime(world.now() + offer.from),
  display_end_time: utcTime(world.now() + offer.until),
  price_start_time: utcTime(world.now() + offer.from),
  price_end_time: utcTime(world.now() + offer.until),
  created_at: utcTime(world.now() - 7 * day),
  updated_at: utcTime(world.now() - 7 * day),
  status: 'ACTIVE',
  campaign_status: 'ACTIVE',
  is_deleted: '0',
  voucher_code: offer.code ?? '',
  voucher_value: offer.isAmount ? `₱${offer.value}` : `${offer.value}%`,
  voucher_description: offer.name,
  per_store_limit: 3,
  max_discount: -1,
  flow: 'fmcg',
});

const always = { from: -day, until: 30 * day };

export const promotionsOf = (world: World): PromotionRecord[] =>
  (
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
    ] satisfies Omit<Offer, 'from' | 'until'>[]
  ).map((offer) => promotion(world, { ...always, ...offer, rule: { rule_type: RuleType.PRODUCT, ...offer.rule } }));

/** Deals that start at the next 7 in the morning and last two hours. */
export const morningDealsOf = (world: World): PromotionRecord[] => {
  const localNow = world.now() + 8 * hour;
  const untilSeven = (7 * hour - (localNow % day) + day) % day;
  const rule = { rule_type: RuleType.PRODUCT, id: familiesOf(world, 'Gatasa') };
  const window = { from: untilSeven, until: untilSeven + 2 * hour };
  return [
    promotion(world, { id: '510', name: '7 AM Deals: 15% off Gatasa', kind: 'DISCOUNT', value: 15, rule, ...window }),
  ];
};
