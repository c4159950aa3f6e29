import { readRecommendations } from '@/catalog/rules/recommendations/serverRows';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { productsSlice } from '@/goods/state/productsSlice';
import { sevenAmSlice } from '@/goods/state/sevenAmSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getSuggestionBlock } from './suggestionBlock';

beforeEach(() =>
  connectSlices(vouchersSlice, productsSlice, recommendationsSlice, sevenAmSlice, suggestionProductBlockSlice),
);

const promotion = { id: '5' };
const block = { id: '41', name: 'For you', productIds: [], products: [] };

test.each([
  ['the new home', true, [promotion], ['promotions,upcoming_promotions,merchant_nudge']],
  ['the classic home', false, [promotion], ['promotions,upcoming_promotions,merchant_nudge', 'product_block']],
  ['a store without promotions', false, [], ['promotions,upcoming_promotions,merchant_nudge']],
])('%s requests each part once, and stops waiting for promotions', async (_, isNew, promotions, expected) => {
  jest.replaceProperty(envConfig, 'IS_NEW_HOME_SCREEN', isNew as never);
  const asked: string[] = [];
  fakeBackEnd(async ({ body }: { body?: unknown }) => {
    const { params } = (JSON.parse(String(body)) as { variables: { params: string[] } }).variables;
    asked.push(params.join());
    const response = params.includes('product_block')
      ? { product_block: block }
      : { promotions, upcoming_promotions: [{ id: '7' }], merchant_nudge: { merchant_id: '2', text: 'Here' } };
    return { body: { data: { response } } };
  });
  await getSuggestionBlock();
  expect(asked).toEqual(expected);
  const { isDoneFetching, vouchersLoading, promotions: kept } = read(vouchersSlice.selectors.all);
  expect([isDoneFetching, vouchersLoading, kept]).toEqual([true, false, promotions]);
  const { merchantNudge, productBlock } = read(suggestionProductBlockSlice.selectors.all);
  expect([merchantNudge.merchant_id, productBlock.id]).toEqual(['2', expected.length > 1 ? '41' : undefined]);
  expect(read(sevenAmSlice.selectors.upcomingSevenAmPromos)).toEqual([{ id: '7' }]);
});

test('after a failed request, the app stops waiting for promotions', async () => {
  fakeBackEnd(async () => ({ status: 500, body: {} }));
  await expect(getSuggestionBlock()).rejects.toThrow();
  const { isDoneFetching, vouchersLoading } = read(vouchersSlice.selectors.all);
  expect([isDoneFetching, vouchersLoading]).toEqual([false, false]);
});

test('recommendations are stored in the form that screens need, with the products to load from each supplier', () => {
  const row = { recommendation_attribute: 'product', target_attribute: 'category', target_value: '77' };
  const { rows, brandedCategories, templatesOf } = readRecommendations([
    { ...row, id: '1', recommendation_value: 'a, b', is_deleted: null, meta: '{"merchant":"12"}' },
    {
      ...row,
      id: '2',
      recommendation_value: 'c',
      is_deleted: '1',
      meta: '{"merchant":"12","recommendation_merchant":"3"}',
    },
    { ...row, id: '3', target_attribute: 'sub_category', recommendation_value: 'd', meta: '{' },
    { ...row, id: '4', recommendation_attribute: 'category', recommendation_value: 'e' },
  ]);
  expect(
    rows.map((stored) => [
      stored.recommendation_value,
      stored.is_deleted,
      stored.merchant_id,
      stored.recommendation_merchant,
    ]),
  ).toEqual([
    ["'a','b'", 0, '12', '12'],
    ["'c'", '1', '12', '3'],
    ["'d'", 0, '', ''],
    ["'e'", 0, '', ''],
  ]);
  expect([brandedCategories, templatesOf]).toEqual([{ 77: 1 }, { 3: ['c'], 12: ['a', 'b'] }]);
});
