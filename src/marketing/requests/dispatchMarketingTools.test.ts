import { ContentCardType, TYPES } from '@/contract/catalog';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { customListSlice } from '@/marketing/state/customListSlice';
import { marketingToolsSlice } from '@/marketing/state/marketingToolsSlice';
import { dispatchMarketingTools } from './dispatchMarketingTools';

beforeEach(() => connectSlices(bannersSlice, contentCardsSlice, customListSlice, marketingToolsSlice));

const start_time = '2020-01-01 00:00:00';
const tool = (id: string, type: string, fields = {}) => ({
  id,
  type,
  start_time,
  end_time: '2200-01-01 00:00:00',
  created_at: start_time,
  ...fields,
});

test('a supplier shows its own banner or the general one, the one that ends first', () => {
  const banner = (id: string, merchant: string | undefined, year: number) =>
    tool(id, TYPES.E_KALYO_BANNER, { merchant, end_time: `${year}-01-01 00:00:00` });
  dispatchMarketingTools([banner('all', '', 2200), banner('early', '2', 2199), banner('late', '3', 2201)]);
  const { dUriduBanners, banners, loading } = read(bannersSlice.selectors.all);
  expect(Object.entries(dUriduBanners).map(([merchant, { id }]) => [merchant, id])).toEqual([
    ['2', 'early'],
    ['3', 'all'],
    ['genericDuriduBanner', 'all'],
  ]);
  expect([banners, loading]).toEqual([[], true]);
});

test('each tool is stored where its screens look for it, unless it has ended', () => {
  const ended = { end_time: '2020-02-01 00:00:00' };
  const card = (id: string, kind: string) =>
    tool(id, TYPES.CONTENT_CARD, { other_variables: JSON.stringify({ content_card_type: kind }) });
  dispatchMarketingTools([
    tool('banner', TYPES.GENERIC_BANNER, { location: ['a', 'b'] }),
    tool('old banner', TYPES.GENERIC_BANNER, { location: ['a'], ...ended }),
    card('config', ContentCardType.CONFIG),
    card('supplier', ContentCardType.SUPPLIER_VOUCHER),
    card('up', ContentCardType.PRICE_UP),
    tool('best', TYPES.PINAKAMABENTA, { ids: [{ id: '7' }] }),
    tool('old best', TYPES.PINAKAMABENTA, { ids: [{ id: '8' }], ...ended }),
    tool('news', TYPES.WHATS_NEW, { is_active: true }),
    tool('no news', TYPES.WHATS_NEW, { is_active: false }),
    tool('nudge', TYPES.NEXT_ACTION_NUDGE),
  ]);
  const cards = read(contentCardsSlice.selectors.all);
  const ids = (tools: readonly { id?: string }[] = []) => tools.map(({ id }) => id);
  expect([cards.contentCards, cards.configContentCards, cards.supplierContentCards].map(ids)).toEqual([
    ['up'],
    ['config'],
    ['supplier'],
  ]);
  expect(ids(read(bannersSlice.selectors.banners))).toEqual(['banner', 'banner']);
  expect(read(customListSlice.selectors.pinakamabentaList)).toEqual([{ id: '7' }]);
  expect(ids(read(marketingToolsSlice.selectors.homeScreen))).toEqual(['news']);
});
