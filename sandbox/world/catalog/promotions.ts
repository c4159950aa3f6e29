import { CRPRuleOperator, CRPRulesOperatorValue, RuleType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRewards, PromotionRule } from '@/contract/records/voucher';
import { inPesos } from '../money';
import { day, hour, utcTime } from '../time';
import { perWorld, type World } from '../world';
import { paymentCoupons, quickCheckoutCoupons } from './couponOffers';
import { direct, promotion, type Seed } from './offer';
import { productsOf } from './products';
import { coming, ended, linkTo, running } from './tools/tool';

const ofBrand = (world: World, brand: string) =>
  productsOf(world).filter(({ brand_name, merchant_id }) => brand_name === brand && merchant_id === direct);

const familiesOf = (world: World, brand: string) => [
  ...new Set(ofBrand(world, brand).map(({ mother_product_id }) => mother_product_id)),
];

const brandId = (world: World, brand: string): string => JSON.parse(String(ofBrand(world, brand)[0]?.meta)).brand_id;

/** Promotions for the goods of one brand. */
const onProducts = (world: World): Seed[] => {
  const rules = (brand: string, more: PromotionRule = {}) => [
    { rule_type: RuleType.PRODUCT, id: familiesOf(world, brand), ...more },
  ];
  const toBrand = (brand: string) => linkTo(`brand?id=${brandId(world, brand)}`);
  const hidden = (index: number) => rules('Barakita', { id: familiesOf(world, 'Barakita').slice(index, index + 1) });
  return [
    { id: '501', name: ['6% off sa Sabawan', '6% off Sabawan'], kind: 'DISCOUNT', value: 6, rules: rules('Sabawan') },
    { id: '502', name: ['4% off sa Putix', '4% off Putix'], kind: 'DISCOUNT', value: 4, rules: rules('Putix') },
    {
      id: '503',
      name: ['Kapehan cashback', 'Kapehan cashback'],
      text: ['Sa bawat order ng Kapehan', 'On each order of Kapehan'],
      kind: 'DYNAMIC_REBATE',
      value: 2.5,
      isAmount: true,
      code: 'KAPE250',
      art: 'coffee',
      link: toBrand('Kapehan'),
      rules: rules('Kapehan'),
    },
    {
      id: '504',
      name: ['Krispoy cashback', 'Krispoy cashback'],
      text: ['Sa ₱500 na Krispoy', 'On ₱500 of Krispoy'],
      kind: 'SPONSORED_PRODUCT',
      value: 3,
      code: 'KRISPOY3',
      art: 'snacks',
      link: toBrand('Krispoy'),
      rules: rules('Krispoy', { target_value: 500 }),
    },
    {
      id: '506',
      name: ['₱5 off sa Linisa', '₱5 off Linisa'],
      kind: 'DISCOUNT',
      value: 5,
      isAmount: true,
      rules: rules('Linisa'),
    },
    {
      id: '507',
      name: ['Sabawan cashback', 'Sabawan cashback'],
      text: ['Sa bawat order ng Sabawan', 'On each order of Sabawan'],
      kind: 'DYNAMIC_REBATE',
      value: 2,
      code: 'SABAW2',
      art: 'noodles',
      link: toBrand('Sabawan'),
      rules: rules('Sabawan'),
    },
    { id: '508', name: ['Nakatago', 'Hidden'], kind: 'HIDE', value: 0, showSku: true, rules: hidden(0) },
    { id: '509', name: ['Wala na', 'Hidden, and gone'], kind: 'HIDE', value: 0, showSku: false, rules: hidden(1) },
    // Two promotions that don't run now: 511 has ended, and 512 hasn't begun.
    {
      id: '511',
      name: ['10% off sa Sabawan', '10% off Sabawan'],
      kind: 'DISCOUNT',
      value: 10,
      rules: rules('Sabawan'),
      when: ended,
    },
    {
      id: '512',
      name: ['8% off sa Sabawan', '8% off Sabawan'],
      kind: 'DISCOUNT',
      value: 8,
      rules: rules('Sabawan'),
      when: coming,
    },
    {
      id: '513',
      name: ['Gatasa cashback', 'Gatasa cashback'],
      text: ['Sa bawat order ng Gatasa', 'On each order of Gatasa'],
      kind: 'DYNAMIC_REBATE',
      value: 1,
      code: 'GATAS1',
      link: toBrand('Gatasa'),
      rules: rules('Gatasa'),
    },
  ];
};

/** Deals that need a large cart. The owner chooses one deal, and the request for the order has its id. */
const cartDeals: Seed[] = [
  {
    id: '505',
    name: ['Cashback sa punong cart', 'Cashback on a full cart'],
    text: ['Sa order na ₱3,000 pataas', 'On orders of ₱3,000 and up'],
    kind: 'DYNAMIC_REBATE',
    value: 50,
    isAmount: true,
    code: 'CART50',
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART, target_value: 3000 }],
  },
  {
    id: '514',
    name: ['₱100 off sa order mo', '₱100 off your order'],
    text: ['Sa order na ₱2,000 pataas, isang beses', 'On an order of ₱2,000 and up, once'],
    kind: 'DISCOUNT',
    value: 100,
    isAmount: true,
    code: 'CART100',
    perStore: 1,
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART, target_value: 2000 }],
  },
  {
    id: '515',
    name: ['Tala Beverages', 'Tala Beverages'],
    text: ['Sa order na ₱1,200 pataas', 'On orders of ₱1,200 and up'],
    kind: 'DISCOUNT',
    value: 5,
    code: 'TALA5',
    art: 'drinks',
    link: linkTo('merchant?id=4'),
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART, target_value: 1200, merchant: '4' }],
  },
];

/** Promotions that apply automatically if the cart has enough goods of certain brands. */
const cartRules = (world: World): Seed[] => {
  const rule = (target_value: number, label: string, ...brands: string[]): PromotionRule => ({
    rule_type: RuleType.CRITERIA_REWARD_PROMO,
    criteria: 'brand',
    operator: CRPRuleOperator.OR,
    target_value,
    id: brands.map((brand) => brandId(world, brand)),
    description: `${inPesos(target_value, 0)} ${label}`,
    progress_label: label,
    redirection_link: linkTo('merchant?id=1'),
  });
  const rewards = (operator: keyof typeof CRPRulesOperatorValue, ...brands: string[]): PromotionRewards => ({
    rules_operator: CRPRulesOperatorValue[operator],
    metric: 'brand',
    applicable_ids: brands.map((brand) => brandId(world, brand)),
  });
  return [
    {
      id: '516',
      name: ['Kape, gatas at Bakita', 'Coffee, milk and Bakita'],
      text: [
        'Off sa Bakita kung may ₱500 na Kapehan at ₱300 na Gatasa',
        'Off Bakita with ₱500 of Kapehan and ₱300 of Gatasa',
      ],
      kind: 'DISCOUNT',
      value: 3,
      code: 'ALMUSAL3',
      art: 'coffee',
      rules: [rule(500, 'Kapehan', 'Kapehan'), rule(300, 'Gatasa', 'Gatasa')],
      rewards: rewards('AND', 'Bakita'),
    },
    {
      id: '517',
      name: ['Merienda cashback', 'Snacks cashback'],
      text: [
        'Sa Krispoy at Biskota, mula ₱1,000 ng isa sa dalawa',
        'On Krispoy and Biskota, from ₱1,000 of one of them',
      ],
      kind: 'DYNAMIC_REBATE',
      value: 2,
      code: 'MERIENDA2',
      art: 'snacks',
      rules: [rule(1000, 'Krispoy', 'Krispoy'), rule(1000, 'Biskota', 'Biskota')],
      rewards: rewards('OR', 'Krispoy', 'Biskota'),
    },
    {
      id: '518',
      name: ['₱30 off sa de-lata', '₱30 off with canned goods'],
      text: ['Kung may ₱1,500 na Dagatin, Tunara o Karnela', 'With ₱1,500 of Dagatin, Tunara or Karnela'],
      kind: 'DISCOUNT',
      value: 30,
      isAmount: true,
      code: 'LATA30',
      art: 'cans',
      rules: [rule(1500, 'Dagatin, Tunara, Karnela', 'Dagatin', 'Tunara', 'Karnela')],
      rewards: rewards('AND'),
    },
  ];
};

/** All promotions of the app's maker and of the suppliers. Some have ended, and some haven't begun. */
export const promotionsOf = perWorld((world): PromotionRecord[] =>
  [...onProducts(world), ...cartDeals, ...paymentCoupons, ...quickCheckoutCoupons, ...cartRules(world)].map(
    ({ when = running, ...offer }) =>
      promotion(world, {
        ...offer,
        from: world.startedAt + when.from * day,
        until: world.startedAt + when.until * day,
      }),
  ),
);

const morningDeals = perWorld(() => new Map<number, PromotionRecord>());

/** The deals that run from 7 to 9 in the morning: today's deal, unless it has ended, and tomorrow's deal. */
export const morningDealsOf = (world: World): PromotionRecord[] => {
  const known = morningDeals(world);
  const today = Math.floor((world.now() + 8 * hour) / day);
  for (const date of [today, today + 1]) {
    if (known.has(date)) continue;
    const from = date * day - hour;
    const rules = [{ rule_type: RuleType.PRODUCT, id: familiesOf(world, 'Gatasa') }];
    const name = ['7 AM Deals: 15% off sa Gatasa', '7 AM Deals: 15% off Gatasa'] as const;
    const offer = { id: `51${date}`, name, kind: 'DISCOUNT', value: 15, rules } as const;
    known.set(date, promotion(world, { ...offer, from, until: from + 2 * hour }));
  }
  return [...known.values()].filter(({ display_end_time }) => String(display_end_time) >= utcTime(world.now()));
};

/** Finds a promotion by its id, even if it has ended. */
export const promotionOf = (world: World, id: string) =>
  [...promotionsOf(world), ...morningDealsOf(world), ...morningDeals(world).values()].find((one) => one.id === id);
