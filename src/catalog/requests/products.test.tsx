import { act, renderHook } from '@testing-library/react-native';
import { getOrderAgainProducts } from '@/catalog/rules/orderAgain';
import { orderAgainCarouselSlice } from '@/catalog/state/orderAgainCarouselSlice';
import type { ProductRecord, ServerProduct } from '@/contract/records/product';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { findStored } from '@/goods/rules/products/storedProducts';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { loadPromoted } from './lists/loadPromoted';
import { loadProducts } from './loadProducts';
import { getOrderedBefore } from './orderAgain';
import { useProductsByAttributes } from './useProductsByAttributes';

const { ID, PRODUCT_TEMPLATE_ID, MP_TAG_ID, SEARCH_KEYWORD } = GET_PRODUCTS_INPUT_PARAMS;

const product = (id: string, more: Partial<ServerProduct> = {}): ServerProduct => ({
  id,
  product_template_id: `t${id}`,
  merchant_id: '1',
  display_name: id,
  price: 10,
  is_available: true,
  ...more,
});
const packOf = (id: string) => ({ ...product(id), wholesale_items: ['b'], wholesale: [product('b')] });

const store = (...products: Partial<ProductRecord>[]) => storeProducts(products as ProductRecord[]);
const storedIds = () => read(productsSlice.selectors.products).map(({ id }) => id);
const idsOf = (products: readonly ProductRecord[]) => products.map(({ id }) => id).join();

const answer = (response: object) => ({ body: { data: { response } } });
const variablesOf = ({ body }: { body?: unknown }) => JSON.parse(String(body)).variables;

beforeEach(() => {
  sessionOperations.signIn('token');
  connectSlices(productsSlice, vouchersSlice, featureFlagsSlice, orderAgainCarouselSlice);
});

describe('by ids', () => {
  const stored = { id: 'a', product_template_id: 'ta', merchant_id: '1', price: 5 };

  test('if stored products are allowed, one that is stored with all its packs is not loaded again', async () => {
    store(stored, { id: 'c', product_template_id: 'tc', wholesale_items: ['d'], wholesaleItems: [] });
    const requests = fakeBackEnd(() => answer({ collection: [product('c'), product('x')] }));
    const request = { input: PRODUCT_TEMPLATE_ID, wanted: ['ta', 'tc', 'ta'], canBeStored: true };
    expect(idsOf((await loadProducts(request)).items)).toBe('c,a');
    expect(requests.map(variablesOf)).toEqual([{ isBundle: true, productTemplateIds: ['tc'] }]);
    await loadProducts(request);
    expect(requests).toHaveLength(1);
    await loadProducts({ ...request, canBeStored: false });
    expect(variablesOf(requests[1] ?? {}).productTemplateIds).toEqual(['ta', 'tc']);
  });

  test('an empty page is the last one, even if the service names a next page', async () => {
    const requests = fakeBackEnd(({ body }) => {
      if (requests.length > 2) return undefined;
      return answer({ collection: variablesOf({ body }).after ? [] : [product('x')], cursor: 'x' });
    });
    expect(idsOf((await loadProducts({ input: ID, wanted: ['x'] })).items)).toBe('x');
    expect(requests).toHaveLength(2);
  });

  test('a stored product is loaded again if an earlier run or an earlier hour has loaded it', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    const old = { ...stored, id: 's', product_template_id: 'ts' };
    dispatch(productsReducers({ products: [old, { ...old, id: 'gone', product_template_id: 'tg' }] }));
    store(stored);
    const requests = fakeBackEnd(() => answer({ collection: [product('s', { price: 7 })] }));
    const load = () => loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted: ['ta', 'ts', 'tg'], canBeStored: true });
    // The answer lacks the last product. Its old price must not count as the current one.
    expect((await load()).items.map(({ id, price }) => [id, price])).toEqual([
      ['s', 7],
      ['a', 5],
    ]);
    jest.setSystemTime(Date.now() + 3_600_000);
    await load();
    jest.useRealTimers();
    expect(requests.map((asked) => variablesOf(asked).productTemplateIds)).toEqual([
      ['ts', 'tg'],
      ['ta', 'ts', 'tg'],
    ]);
  });

  test('an old product is loaded again, even if another supplier has just sent the same product', async () => {
    const old = { ...stored, id: 'o', product_template_id: 'to' };
    dispatch(productsReducers({ products: [old as ProductRecord] }));
    store({ ...old, id: 'x', merchant_id: '2' });
    fakeBackEnd(() => answer({ collection: [product('o', { price: 7 })] }));
    const { items } = await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted: ['to'], canBeStored: true });
    expect(items.map(({ id, price }) => [id, price])).toEqual([['o', 7]]);
  });

  test('a product that is no longer sold is removed, but one that the answer leaves out stays', async () => {
    store(stored, { id: 'p' }, { id: 'q' });
    const pages = [
      { collection: [product('a', { price: 7 })], cursor: '2' },
      { collection: [{ ...packOf('p'), is_disabled: true, wholesale: [product('b', { is_disabled: true })] }] },
    ];
    fakeBackEnd(() => answer(pages.shift() ?? {}));
    const { items, withdrawnIds } = await loadProducts({ input: ID, wanted: ['a', 'p', 'q'] });
    expect(items.map(({ id, price }) => [id, price])).toEqual([
      ['a', 7],
      ['q', undefined],
    ]);
    expect(withdrawnIds).toEqual(['p', 'b']);
    expect(storedIds()).toEqual(['a', 'q']);
  });

  test("a supplier's list has no products of other suppliers", async () => {
    store({ ...stored, id: 'other', merchant_id: '2' });
    const requests = fakeBackEnd(() => answer({ collection: [product('a'), product('more', { merchant_id: '3' })] }));
    const load = async (merchantId: string) =>
      idsOf((await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted: ['ta'], variables: { merchantId } })).items);
    expect(await load('1')).toBe('a');
    expect(await load('2')).toBe('other');
    await load('multiple');
    expect(requests.map((asked) => variablesOf(asked).merchantId)).toEqual(['1', '2', undefined]);
  });

  test('without a supplier, the maker’s product is used, even if another one was stored first', async () => {
    store({ ...stored, id: 'other', merchant_id: '2' }, stored);
    const { items } = await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted: ['ta'], canBeStored: true });
    expect(idsOf(items)).toBe('a');
    const storedProducts = read(productsSlice.selectors.products);
    expect(idsOf(findStored(storedProducts, ['ta'], PRODUCT_TEMPLATE_ID))).toBe('a');
  });

  test("the deal of one supplier loads that supplier's product, even if another one is stored", async () => {
    const template = '5d1c8a34-0f2b-4b6e-9a7d-61c0e2f4b890';
    store({ ...stored, product_template_id: template });
    const deal = { id: '1', motherProductId: template, merchant_id: '7', status: 'ACTIVE', is_deleted: '0' };
    dispatch(updateVouchersState({ skuVouchers: [deal], isDoneFetching: true }));
    const requests = fakeBackEnd(() =>
      answer({ collection: [product('b', { product_template_id: template, merchant_id: '7' })] }),
    );
    await loadPromoted();
    expect(requests.map(variablesOf)).toEqual([{ isBundle: true, productTemplateIds: [template], merchantId: '7' }]);
    expect(storedIds()).toEqual(['b', 'a']);
  });
});

test('products that were ordered before are stored with new data, each once, under their supplier', async () => {
  store({ id: 'a', price: 5 }, { id: 'b' });
  fakeBackEnd(() => answer([product('c'), product('a'), product('c')]));
  expect(idsOf(await getOrderedBefore({ merchantId: '7' }))).toBe('a,c');
  expect(read(productsSlice.selectors.products).map(({ id, price }) => [id, price])).toEqual([
    ['a', 10],
    ['c', 10],
    ['b', undefined],
  ]);
  const ordered = read(orderAgainCarouselSlice.selectors.orderAgainCarouselProducts);
  expect(ordered).toEqual({ 7: ['c', 'a'] });
  const storedProducts = read(productsSlice.selectors.products);
  const again = (limit?: number) =>
    idsOf(getOrderAgainProducts({ storedProducts, orderAgainCarouselProducts: ordered[7], limit }));
  expect([again(), again(1)]).toEqual(['c,a', 'c']);
});

test.each([
  { input: ID, wanted: ['a'] },
  { input: MP_TAG_ID, wanted: 'tag' },
  { input: SEARCH_KEYWORD, wanted: 'rice' },
])('an answer without data is a failure, not an empty list ($input)', async (request) => {
  fakeBackEnd(() => ({ body: { data: { response: null } } }));
  await expect(loadProducts(request)).rejects.toThrow();
});

test("a search shows the maker's results, or else those of the supplier with the most", async () => {
  const own = { id: envConfig.ZT_DEFAULT_MERCHANT_ID, count: 1 };
  const others = [
    { id: '8', count: 3 },
    { id: '9', count: 5 },
  ];
  const search = async (merchants: object[]) => {
    const requests = fakeBackEnd(() =>
      answer({ collection: [product('a')], pagination: { has_next_page: true }, summary: { merchants } }),
    );
    const { items, next } = await loadProducts({ input: SEARCH_KEYWORD, wanted: 'rice' });
    return { sent: requests.map(variablesOf), items, next };
  };
  expect((await search([...others, own])).next).toEqual({ merchantId: own.id, page: 2 });
  expect((await search(others)).sent).toEqual([{ keyword: 'rice' }, { keyword: 'rice', merchantId: '9', page: 1 }]);
  expect((await search([])).items).toEqual([]);
});

test('a list has only the results of the last request, each product once, and continues after a failed page', async () => {
  const answers: Record<string, object | undefined> = {
    slow: { collection: [product('s')] },
    quick: { collection: [product('b'), product('a')], cursor: 'next' },
  };
  const requests = fakeBackEnd(async (asked) => {
    const { mpTagId, after } = variablesOf(asked);
    if (mpTagId === 'slow') await new Promise((resolve) => setTimeout(resolve, 20));
    const response = answers[after ?? mpTagId];
    return response ? answer(response) : { status: 503 };
  });
  const heard: string[] = [];
  const { result } = renderHook(() =>
    useProductsByAttributes(
      (products) => heard.push(idsOf(products)),
      () => heard.push('failed'),
    ),
  );
  const run = (step: () => unknown) =>
    act(async () => {
      step();
      await whenNoRequestRuns();
    });

  await run(() => {
    result.current.getProductsByAttributes(MP_TAG_ID, 'slow');
    result.current.getProductsByAttributes(MP_TAG_ID, 'quick');
  });
  expect(heard).toEqual(['a,b']);
  await run(result.current.getMoreProductsByAttributes);
  answers.next = { collection: [product('b'), product('0')] };
  await run(() => {
    result.current.getMoreProductsByAttributes();
    result.current.getMoreProductsByAttributes();
  });
  expect(heard).toEqual(['a,b', 'a,b,0']);
  await run(result.current.getMoreProductsByAttributes);
  expect(requests).toHaveLength(4);
  await run(() => result.current.getProductsByAttributes(MP_TAG_ID, 'unknown'));
  expect([...heard.slice(2), result.current.loading]).toEqual(['failed', false]);
});
