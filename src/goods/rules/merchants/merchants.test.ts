import { envConfig } from '@/core/settings/envConfig';
import { getHomeMerchants } from './homeMerchants';
import { getMerchantWithLowestFulfillment } from './preferredMerchants';

const merchants = (count: number, links = 0) => [
  ...Array.from({ length: count }, (_, index) => ({ id: `${index + 1}` })),
  ...Array.from({ length: links }, () => ({ id: 'link', is_default: true })),
];

test.each([
  [merchants(5), {}, '1 2 suppliers_access_point view_more_merchants'],
  [merchants(3), {}, '1 2 3 suppliers_access_point'],
  [merchants(5), { hasSuppliersTile: false }, '1 2 view_more_merchants'],
  [merchants(2, 2), {}, '1 2 suppliers_access_point'],
  [merchants(5), { itemLimit: 0 }, '1 2 3 4 5 suppliers_access_point view_more_merchants'],
  [merchants(4), { itemLimit: 5, showViewMore: false }, '1 2 suppliers_access_point'],
])('the row of suppliers on the home, %#', (merchantsData, options, expected) => {
  expect(
    getHomeMerchants({ merchantsData, ...options })
      .map(({ id }) => id)
      .join(' '),
  ).toBe(expected);
});

const own = { fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE };
test.each([
  [
    [
      { id: 'a', ranking: 3, ...own },
      { id: 'b', ranking: 1, ...own },
      { id: 'c', ranking: 1, ...own },
    ],
    false,
    'b',
  ],
  [
    [
      { id: 'a', ranking: 1 },
      { id: 'b', ranking: 9, ...own },
    ],
    true,
    'b',
  ],
  [[{ id: 'a' }, { id: 'b' }], true, 'a'],
  [[{ id: 'a' }, { id: 'b', ranking: 4 }], true, 'b'],
  [[{ id: 'a', ranking: 1 }], false, undefined],
  [[{ id: 'a', ...own }], true, undefined],
])('the supplier for reserved dates, %#', (list, canBeAny, expected) => {
  expect(getMerchantWithLowestFulfillment(list, canBeAny)?.id).toBe(expected);
});
