import type { TopUpCategory } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES, TOPUP_OPTIONS } from '@/contract/topUps';
import { parseJSONArrayString } from '@/core/values/json';
import { getTopUpOptions, modifyTopUpOptions, toStoredCategories } from './topUpOptions';

const { EWALLETS, OVER_THE_COUNTER, CASH_PAYMENT_KAY_SHIPPER, BANK_ACCOUNT_ONLINE } = TOPUP_CATEGORIES;
const option = (heading: string, display_order?: number, is_visible = true) => ({
  category_id: 0,
  heading,
  subheading: heading,
  display_order,
  is_visible,
});
const category = (category_id: number, options: TopUpCategory['options'] = [], category_is_enabled = true) => ({
  category_id,
  category_is_enabled,
  category_subheading: 'In a day',
  options,
});
const { GCASH, M_LHUILLIER } = TOPUP_OPTIONS;

test('groups and their options keep the order of the service, with QR Ph before the e-wallets', () => {
  const stored = toStoredCategories([
    { ...category(OVER_THE_COUNTER), display_order: 3 },
    { ...category(EWALLETS, [option('last'), option('second', 2), option('first', 1)]), display_order: 1 },
    { ...category(BANK_ACCOUNT_ONLINE), display_order: 1, subheading_image: 'a.svg,b.svg' },
  ]);
  expect(stored.map(({ categoryId }) => categoryId)).toEqual([EWALLETS, BANK_ACCOUNT_ONLINE, OVER_THE_COUNTER]);
  expect(getTopUpOptions(stored, EWALLETS).map(({ heading }) => heading)).toEqual(['QR Ph', 'first', 'second', 'last']);
  expect(stored.map(({ subHeadingImages }) => subHeadingImages)).toEqual(['""', '["a.svg","b.svg"]', '""']);
});

test.each([
  [
    'all',
    [
      category(EWALLETS, [option(GCASH, 1, false), { ...option(GCASH, 2), subheading: 'Free today' }]),
      category(CASH_PAYMENT_KAY_SHIPPER),
      category(OVER_THE_COUNTER, [option(M_LHUILLIER), option('Shop')]),
    ],
    ['Free today', ['Cash sa rider: In a day', 'M Lhuillier: Pumapasok agad, maaaring may fee', 'Shop: Shop']],
  ],
  [
    'none',
    [category(EWALLETS, [option(GCASH, 1, false)]), category(BANK_ACCOUNT_ONLINE, [], false)],
    ['Diretso sa Brivo Wallet mo', []],
  ],
] as const)('sections with %s of the ways to top up', (_, categories, shown) => {
  const read = toStoredCategories(categories).map((one) => ({ ...one, options: parseJSONArrayString(one.options) }));
  const [rightAway, others] = modifyTopUpOptions(read as Parameters<typeof modifyTopUpOptions>[0]);
  expect([
    rightAway?.data[0]?.subheading,
    others?.data.map(({ heading, subheading }) => `${heading}: ${subheading}`),
  ]).toEqual(shown);
});
