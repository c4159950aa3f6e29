import { envConfig } from '@/core/settings/envConfig';
import { orderOtherSuppliers } from './orderOtherSuppliers';
import { DEFAULT_TAB, LOWEST_PRICE_TAB } from './searchConstants';

const offer = (id: string, merchant_id: string, price: number, isTotalOutOfStock = false) => ({
  id,
  merchant_id,
  price,
  isTotalOutOfStock,
});
const products = [
  offer('dear', '8', 55),
  offer('cheap', '9', 50),
  offer('maker', envConfig.ZT_DEFAULT_MERCHANT_ID, 60),
  offer('lead', '7', 70),
  offer('gone', '9', 10, true),
];

test.each([
  [DEFAULT_TAB, ['lead', 'maker', 'cheap', 'dear', 'gone']],
  [LOWEST_PRICE_TAB, ['cheap', 'dear', 'maker', 'lead', 'gone']],
  ['', ['cheap', 'dear', 'maker', 'lead', 'gone']],
])('the order of the suppliers of one product in the tab "%s"', (selectedTab, ids) => {
  expect(orderOtherSuppliers({ products, merchantId: '7', selectedTab }).map(({ id }) => id)).toEqual(ids);
});
