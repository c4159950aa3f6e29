import { TOPUP_CATEGORIES, TOPUP_OPTIONS } from '@/contract/topUps';
import { toStoredCategories } from '@/wallet/rules/topUpOptions';
import { readCategories, topUpSections } from './topUpSections';

const { EWALLETS, CASH_PAYMENT_KAY_SHIPPER, INSTRUCTIONS, OVER_THE_COUNTER } = TOPUP_CATEGORIES;

const option = (heading: string, is_visible = true) => ({
  category_id: EWALLETS,
  heading,
  is_visible,
  is_enabled: true,
});
const category = (category_id: number, category_title: string, options = [option(category_title)]) => ({
  category_id,
  category_title,
  options,
  category_is_enabled: true,
  is_visible: true,
  display_order: category_id,
});
const stored = toStoredCategories([
  category(EWALLETS, '', [option(TOPUP_OPTIONS.GCASH), option('Pitaka'), option('Hidden', false)]),
  category(CASH_PAYMENT_KAY_SHIPPER, 'Rider', []),
  category(INSTRUCTIONS, 'By code', []),
  category(OVER_THE_COUNTER, 'Counter'),
]);

test.each([
  ['with deliveries', false, ['Cash sa rider', 'By code', 'Counter']],
  ['without deliveries', true, ['By code', 'Counter']],
])('a store %s sees each way to top up once', (_, isWithoutDeliveries, others) => {
  const sections = topUpSections(readCategories(stored, isWithoutDeliveries));
  expect(sections.map(({ data }) => data.map(({ heading }) => heading))).toEqual([
    [TOPUP_OPTIONS.GCASH, 'QR Ph', 'Pitaka'],
    others,
  ]);
});

test('if the e-wallets are off, none of them can be used', () => {
  const off = {
    ...category(EWALLETS, '', [option(TOPUP_OPTIONS.GCASH), option('Pitaka')]),
    category_is_enabled: false,
  };
  const [rightAway] = topUpSections(readCategories(toStoredCategories([off]), false));
  expect(rightAway?.data.map(({ heading, is_enabled }) => [heading, is_enabled])).toEqual([
    [TOPUP_OPTIONS.GCASH, false],
    ['QR Ph', true],
    ['Pitaka', false],
  ]);
});
