import { act, render, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { screenNameAt } from '@/analytics/screenHistory';
import { updateState } from '@/analytics/state/screensHistorySlice';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { store } from '@/app/store';
import { envConfig } from '@/core/settings/envConfig';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import { useScrollCarousel, useScrollScreen } from './scrollEvents';
import { useEngagedCapitancyBanner } from './useEngagedCapitancyBanner';
import { useEngagedViewEvent } from './useEngagedViewEvent';
import { describeSKUList } from './useViewSKUListEvent';

const sent = () =>
  takeHandedOver()
    .filter(({ operation }) => operation === 'fullStory.event')
    .map(({ values }) => values as [string, Record<string, unknown>]);

let changeAppState: (state: string) => void;
beforeEach(() => {
  jest.useFakeTimers({ now: 100_000 });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove() {} } as never;
  });
  takeHandedOver();
});
afterEach(() => jest.useRealTimers());

const viewAt = (y: number, height: number) => ({
  current: {
    y,
    measureInWindow(tell: (...box: number[]) => void) {
      tell(0, this.y, 360, height);
    },
  },
});

test('a banner counts as seen once, after two seconds wholly in view', () => {
  const banner = viewAt(650, 100);
  const options = { containerRef: viewAt(0, 700), childRef: banner, delay: 2000, screenName: 'Buy' };
  const { result } = renderHook(() => {
    const { checkViewStatus } = useEngagedViewEvent({ ...options, triggerCheck: () => check() });
    const check = () => checkViewStatus({ banner_id: 7 });
    return check;
  });
  const check = result.current;
  const scrollTo = (y: number) => {
    banner.current.y = y;
    check();
  };
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  check();
  wait(3000); // half out of view
  scrollTo(100);
  wait(1500);
  scrollTo(650); // out of view again too early
  wait(1500);
  scrollTo(100);
  wait(1500);
  changeAppState('background');
  wait(1500);
  expect(sent()).toEqual([]);

  changeAppState('active');
  wait(2000);
  check();
  wait(3000);
  expect(sent()).toEqual([
    ['view_banner_engaged', expect.objectContaining({ banner_id: 7, current_screen_name: 'Buy' })],
  ]);
});

test('each banner of a list counts once, when its own row has stayed in view', () => {
  const { result } = renderHook(() => useEngagedCapitancyBanner({ delay: 2000, screenName: 'Shelf' }));
  const rows = (...ids: number[]) =>
    ids.map((id) => ({ item: { id, type: 'SUB_CATEGORY', banner: 'b', recoId: id * 10 } }));
  const see = (seen: object[], time: number) => {
    result.current.checkViewableCapitancyBanners(seen);
    act(() => jest.advanceTimersByTime(time));
    return sent().map(([, { bannerId }]) => bannerId);
  };
  expect(
    see([...rows(1, 2), { item: { id: 3, type: 'SUB_CATEGORY' } }, { item: { id: 4, banner: 'b' } }], 1000),
  ).toEqual([]);
  expect(see(rows(2, 5), 1000)).toEqual([20]);
  expect(see(rows(2, 5), 3000)).toEqual([50]);
});

test('a screen reports its deepest scroll under its own name when it is left', async () => {
  store.dispatch(updateState({ currentScreen: 'Home' }));
  const { result, unmount } = renderHook(() => useScrollScreen());
  await act(async () => {});
  for (const y of [200, 1234.6, 10]) result.current.runScrollScreen({ nativeEvent: { contentOffset: { y } } });
  store.dispatch(updateState({ currentScreen: 'Cart' }));
  unmount();
  expect(sent()).toEqual([
    ['scroll_screen', expect.objectContaining({ scroll_depth: '1235', current_screen_name: 'Home' })],
  ]);
});

test('a carousel reports each scroll at once, or the deepest one when the screen is left', () => {
  const scroll = (shouldTriggerSideEffects: boolean) => {
    const { result, unmount } = renderHook(() =>
      useScrollCarousel({ carouselName: 'deals', shouldTriggerSideEffects }),
    );
    result.current.callbackRunScrollCarousel({ depth: 300, maxVisibleIndex: 3 });
    result.current.callbackRunScrollCarousel({ depth: 100, maxVisibleIndex: 1 });
    unmount();
    return sent().map(([, parameters]) => [parameters.scroll_depth, parameters['highest index visible']]);
  };
  expect(scroll(false)).toEqual([
    ['300', 3],
    ['100', 1],
  ]);
  expect(scroll(true)).toEqual([['300', 3]]);
});

const Screen = ({ screenName }: { screenName: string }) => {
  useScreenFocusLogger({ screenName, otherParams: { promo_id: 1 } });
  return null;
};

test('a screen view reports the screen before it, the shop and the time spent, once for each focus', () => {
  store.dispatch(updateState({ currentScreen: 'Home', timeInCurrentScreen: 90 }));
  store.dispatch(updateActiveMerchant({ id: '5', code: 'MURA', name: 'Mura' }));
  const { rerender } = render(<Screen screenName="Cart" />);
  rerender(<Screen screenName="Cart" />);
  expect(sent()).toEqual([
    [
      'view_screen',
      expect.objectContaining({
        previous_screen_name: 'Mura_Home',
        current_screen_name: 'Cart',
        time_spent: 10,
        merchant_id: '5',
        promo_id: 1,
      }),
    ],
  ]);
  render(<Screen screenName="" />);
  expect(sent()).toEqual([]);
  expect(store.getState()).toMatchObject({ screenHistory: { currentScreen: 'Cart', previousScreen: 'Home' } });
});

test.each([
  ['a supplier', { code: 'MURA', name: 'Mura' }, 'Home', 'Mura_Home'],
  ['no supplier', {}, 'Home', 'Home'],
  ['the own shop', { code: envConfig.ZT_DEFAULT_MERCHANT_CODE, name: 'Storeline' }, 'Home', 'Home'],
  ['the own shop, first of all', { code: envConfig.ZT_DEFAULT_MERCHANT_CODE, name: 'Storeline' }, '', 0],
])('the previous screen is named after %s', (_, merchant, screenName, expected) => {
  expect(screenNameAt(merchant, screenName)).toBe(expected);
});

test('the event of a product list counts its pack sizes', () => {
  const item = { is_available: 1, merchant_id: 5 };
  const products = [
    {
      ...item,
      id: 1,
      mother_product_id: 10,
      tags: [3],
      wholesaleItems: [
        { ...item, id: 2 },
        { ...item, id: 3, isHide: '1' },
      ],
    },
    { ...item, id: 4, mother_product_id: 11, tags: [4], wholesaleItems: [{ ...item, id: 5 }] },
  ];
  const categories = [
    { id: '3', name: 'Snacks', namespace: 'category' },
    { id: '4', name: 'Chips', namespace: 'sub_category' },
  ];
  expect(describeSKUList(products, { categories, priceMovement: { price_up: 1, price_down: 2 } })).toEqual({
    merchant_id: '5',
    total_items_count: 5,
    oos_items_count: 1,
    product_id: '10, 11',
    name_of_category_viewed: 'Snacks',
    available_items_count: '{"price_up":1,"price_down":2,"none":2}',
  });
});
