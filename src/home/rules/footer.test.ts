import { getBannerIndexKey, getBannersByLocation } from '@/marketing/rules/banners';
import { isValidUrl } from '@/marketing/rules/webAddress';
import { chooseNews } from './whatsNew';

const live = { is_active: true, start_time: '2020-01-01 00:00:00', end_time: '2200-01-01 00:00:00' };
const ids = (records: readonly { id?: string }[]) => records.map(({ id }) => id).join(' ');

test('a place shows each valid banner once, sorted by priority, then by the earliest end, then by the newest', () => {
  const banner = (id: string, priority: unknown, end_time: string, created_at = '', fields = {}) => ({
    ...live,
    id,
    priority: priority as number,
    end_time,
    created_at,
    location_names: 'home',
    start_date: live.start_time,
    end_date: live.end_time,
    ...fields,
  });
  const banners = [
    banner('late', 2, '2199'),
    banner('tenth', '10', '2100'),
    banner('older', 2, '2198', '2020'),
    banner('newer', 2, '2198', '2021'),
    banner('newer', 2, '2198', '2021', { location_names: 'cart' }),
    banner('elsewhere', 1, '2198', '', { location_names: 'account' }),
    banner('nowhere', 1, '2198', '', { location_names: undefined }),
    banner('over', 1, '2198', '', { end_date: '2020-02-01 00:00:00' }),
    banner('off', 1, '2198', '', { is_active: false }),
  ];
  expect(ids(getBannersByLocation(banners, ['home', 'cart']))).toBe('newer older late tenth');
  expect([getBannersByLocation(undefined, ['home']), getBannersByLocation(banners)]).toEqual([[], []]);
  expect([getBannerIndexKey('home'), getBannerIndexKey()]).toEqual(['BANNER_INDEXhome', '']);
});

test('only valid news are shown, up to the limit', () => {
  const tool = (id: string, priority: number, created_at: string, fields = {}) => ({
    ...live,
    id,
    priority,
    created_at,
    ...fields,
  });
  const tools = [
    tool('a', 2, '1'),
    tool('b', 1, '1'),
    tool('c', 1, '2'),
    tool('off', 1, '3', { is_active: 0 }),
    tool('over', 1, '3', { end_time: '2020-02-01 00:00:00' }),
  ];
  expect([{}, { sort: true }, { sort: true, limit: 2 }].map((choice) => ids(chooseNews(tools, choice)))).toEqual([
    'a b c',
    'c b a',
    'c b',
  ]);
});

test.each([
  ['https://deals.example.com/a-b/%20?x=1&y=2#top', true],
  ['Shop.PH', true],
  ['http://10.0.0.1:8080', true],
  ['ftp://example.com', false],
  ['deals', false],
  ['example.com/my deals', false],
  ['-shop.com', false],
  ['shop.com.1', false],
])('%s is a web address: %s', (address, expected) => expect(isValidUrl(address)).toBe(expected));

test('a very long text is checked quickly', () => {
  const started = performance.now();
  for (const piece of ['a', 'a.', 'a-', '1.', 'a.bc/', 'a.bc?a'])
    expect(isValidUrl(`${piece.repeat(20000)} `)).toBe(false);
  expect(performance.now() - started).toBeLessThan(1000);
});
