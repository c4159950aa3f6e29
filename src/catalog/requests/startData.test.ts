import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { clusterDeliveryInfoSlice } from '@/goods/state/clusterDeliveryInfoSlice';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { loadMissingCatalog } from './atStart';
import { getCategories } from './categories';
import { getMerchants } from './merchants';

const initialContext = DataContext.get();

beforeEach(() => {
  sessionOperations.signIn('token');
  DataContext.reset();
  connectSlices(activeMerchantSlice, clusterDeliveryInfoSlice, productCategoriesSlice);
});
afterEach(() => {
  jest.restoreAllMocks();
});

const suppliers = (count: number) => Array.from({ length: count }, (_, index) => ({ id: `${index + 1}` }));

/**
 * Answers with the suppliers in `merchants`, the links to web shops in `ecom`, and a delivery date for each supplier.
 * Returns a list with the supplier ids of each request for delivery dates.
 */
const backEnd = (merchants: object[], ecom?: object[]) => {
  const asked: string[][] = [];
  fakeBackEnd(({ name, body }) => {
    if (name === 'getMerchantsEcommerce') return { body: { data: { merchants, ecom } } };
    const ids: string[] = JSON.parse(String(body)).variables.merchants;
    asked.push(ids);
    const response = ids.map((merchant_id) => ({ merchant_id, earliest_delivery_date: 'Jan 5, 2027' }));
    return { body: { data: { response } } };
  });
  return asked;
};

test('delivery dates load for ten suppliers at a time, once for each supplier, and never for links', async () => {
  const link = { id: 'link', is_default: true };
  const asked = backEnd(suppliers(25), [link, { id: 'other' }]);
  await getMerchants();
  await whenNoRequestRuns();
  expect(asked.map(({ length }) => length)).toEqual([10, 10, 5]);
  expect(read(clusterDeliveryInfoSlice.selectors.earliestDeliveryDates)).toHaveLength(25);
  expect(DataContext.get().merchants.at(-1)).toEqual(link);
  await getMerchants();
  await whenNoRequestRuns();
  expect(asked).toHaveLength(3);
});

test('an edition with one shop opens the best supplier, and the owner stays there if the list loads again', async () => {
  jest.replaceProperty(envConfig, 'HIDE_WALLETS', true as never);
  const active = () => read(activeMerchantSlice.selectors.merchant).id;
  backEnd([{ id: 'a', ranking: 3 }, { id: 'b' }, { id: 'c', ranking: 1 }]);
  await getMerchants();
  expect(active()).toBe('c');
  backEnd([{ id: 'd', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE }]);
  await getMerchants();
  expect(active()).toBe('c');
});

test('suppliers and categories that could not load have failed, and load again later', async () => {
  fakeBackEnd(() => undefined);
  const [one, other] = [getMerchants(), getMerchants()];
  expect(one).toBe(other);
  expect(await Promise.all([one, getCategories()])).toEqual([false, false]);
  expect(DataContext.get()).toMatchObject({ isMerchantsLoading: false, fetchingMerchants: true });
  expect(read(productCategoriesSlice.selectors.loading)).toBe(false);

  const requests = fakeBackEnd(() => ({ body: { data: { merchants: [], response: [] } } }));
  loadMissingCatalog();
  await whenNoRequestRuns();
  expect(requests.map(({ name }) => name).sort()).toEqual(['getCategories', 'getMerchantsEcommerce']);
  expect(DataContext.get()).toMatchObject({ ...initialContext, fetchingMerchants: false, merchantData: {} });
  loadMissingCatalog();
  await whenNoRequestRuns();
  expect(requests).toHaveLength(2);

  fakeBackEnd(() => undefined);
  await getMerchants();
  const anew = fakeBackEnd(() => ({ body: { data: { merchants: [] } } }));
  loadMissingCatalog();
  await whenNoRequestRuns();
  expect(anew).toHaveLength(1);
});

test('a sub-category is under each of its categories, and tags that are no categories are left out', async () => {
  const response = [
    { id: 'c1', namespace: 'category' },
    { id: 'm', namespace: 'mega_category' },
    { id: 's', namespace: 'sub_category', related_tags: ['c1', 'c2'] },
    { id: 'x', namespace: 'banner' },
    { id: 'c2', namespace: 'category' },
  ];
  fakeBackEnd(() => ({ body: { data: { response } } }));
  await getCategories();
  const categories = read(productCategoriesSlice.selectors.categories);
  expect(categories.map(({ id, subCategories }) => [id, subCategories?.length])).toEqual([
    ['s', undefined],
    ['m', undefined],
    ['c1', 1],
    ['c2', 1],
  ]);
  fakeBackEnd(() => ({ body: { data: { response: null } } }));
  expect(await getCategories()).toBe(false);
  expect(read(productCategoriesSlice.selectors.categories)).toBe(categories);
});
