import { ContentCardType, CURSOR_TYPES, TYPES } from '@/contract/catalog';
import { getMetaData } from './toolSettings';
import { getLatestTool, handleCursor, processBanners, processContentCards, processCustomList } from './tools';

const live = { start_time: '2020-01-01 00:00:00', end_time: '2200-01-08 23:59:59' };
const over = { start_time: '2020-01-01 00:00:00', end_time: '2020-02-01 00:00:00' };
const card = (type: string) => JSON.stringify({ content_card_type: type, body_text: 'New', is_static: true });

test('a tool gives a card for each of its products, or a single card if it has none', () => {
  const ids = [{ id: '7', dynamic_value: '12.50' }, { id: '8' }];
  const cards = processContentCards([
    { id: 'up', ids, other_variables: card(ContentCardType.PRICE_UP), ...live },
    { id: 'config', ids: [{ id: 't1' }], other_variables: card(ContentCardType.CONFIG) },
    { id: 'broken', ids: [], other_variables: '{' },
  ]);
  expect(cards).toEqual([
    expect.objectContaining({ id: 'up', productId: '7', beforePrice: 12.5, is_static: '1', dynamic_text: '' }),
    expect.not.objectContaining({ beforePrice: expect.anything() }),
    expect.objectContaining({ id: 'config', productTemplateId: 't1', type: 'CONFIG', body_text: 'New' }),
    { id: 'broken' },
  ]);
});

test('lists that are valid now become entries, with defaults for missing settings', () => {
  const list = { type: TYPES.CUSTOM_LIST, name: 'Coffee', priority: '3', merchant: '1' };
  const entries = processCustomList([
    { ...list, ...live, id: 42 as never, other_variables: '{"border_color":"#fff","show_timer":1}' },
    { ...list, ...over, id: '43' },
    { ...list, ...live, id: '44' },
  ]);
  expect(
    entries.map(({ id, priority, show_timer, borderColor, title }) => [id, priority, show_timer, borderColor, title]),
  ).toEqual([
    ['42', 3, 1, '#fff', 'Coffee'],
    ['44', 3, '0', '', 'Coffee'],
  ]);
});

test('a banner appears in each of its locations', () => {
  const other_variables = '{"image":"a.png","redirect":"storeline://open/cart"}';
  const places = processBanners([
    { id: '1', location: ['home', 'cart'], other_variables },
    { id: '2', location: null },
    { id: '3', location: [] },
  ]).map(({ id, location_names, banner_url, redirectionURL }) => [id, location_names, banner_url, redirectionURL]);
  expect(places).toEqual([
    ['1', 'home', 'a.png', 'storeline://open/cart'],
    ['1', 'cart', 'a.png', 'storeline://open/cart'],
    ['2', undefined, undefined, undefined],
  ]);
});

const may = { end_time: '2200-05-01 00:00:00', created_at: '2020-01-01' };
const april = { end_time: '2200-04-30 00:00:00', created_at: '2020-01-01' };
test.each([
  [
    'the one that ends soonest',
    [
      { id: 'may', ...may },
      { id: 'april', ...april },
    ],
    'april',
  ],
  [
    'of two that end together the newer',
    [
      { id: 'old', ...may },
      { id: 'new', ...may, created_at: '2020-02-01' },
    ],
    'new',
  ],
  [
    'none that is over',
    [
      { id: 'over', ...over },
      { id: 'may', ...may },
    ],
    'may',
  ],
  ['the latest when all are over', [{ id: 'over', ...over }], 'over'],
  ['nothing of nothing', [], undefined],
])('the chosen tool is %s', (_, tools, id) => {
  expect(getLatestTool(tools.map((tool) => ({ start_time: live.start_time, ...tool }))).id).toBe(id);
});

test('handles missing settings and cursors', () => {
  expect(getMetaData('{"duridu_banner_image":"a"}', TYPES.E_KALYO_BANNER)).toEqual({
    banner_url: 'a',
    redirection_countdown_time: 3,
  });
  expect([getMetaData('', TYPES.CUSTOM_LIST), getMetaData('{"a":1}', TYPES.WHATS_NEW)]).toEqual([undefined, undefined]);
  const cursors = [{ [CURSOR_TYPES.CUSTOM_LIST_CURSOR]: 'a' }, { [CURSOR_TYPES.WHATS_NEW_CURSOR]: 'b' }];
  expect(handleCursor(cursors, CURSOR_TYPES.WHATS_NEW_CURSOR)).toBe('b');
  expect(handleCursor(cursors.slice(0, 1), CURSOR_TYPES.WHATS_NEW_CURSOR)).toBeUndefined();
});
