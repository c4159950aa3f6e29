import { renderHook } from '@testing-library/react-native';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { RequestFailure } from './requestFailure';
import { useLoadsAtStart } from './useLoadsAtStart';

jest.mock('@/platform/device/connectionBack', () => ({ onConnectionBack: jest.fn(() => () => {}) }));
const comeBack = () => {
  for (const [listener] of jest.mocked(onConnectionBack).mock.calls) listener();
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/**
 * Sends three requests. Two of them fail until the test removes them from `broken`. Requests in `hanging` get no
 * answer. `take` returns the requests that were sent since the test last called `take`.
 */
const start = async () => {
  const sent: string[] = [];
  const broken = new Set(['deals', 'tier']);
  const hanging = new Set<string>();
  const load = (name: string) => async (isAgain: boolean) => {
    sent.push(isAgain ? `${name} again` : name);
    if (hanging.has(name)) await new Promise(() => {});
    if (!broken.has(name)) return;
    if (name === 'tier') return false;
    throw new RequestFailure({});
  };
  const { result, unmount } = renderHook(() =>
    useLoadsAtStart({ deals: load('deals'), tier: load('tier'), banners: load('banners') }),
  );
  const send = (name: 'deals' | 'tier' | 'banners') => result.current[name]();
  send('deals');
  send('tier');
  send('banners');
  await pass(0);
  return { take: () => sent.splice(0), broken, hanging, send, unmount };
};

test('failed loads are sent again one by one, after a pause that grows until one succeeds', async () => {
  const { take, broken } = await start();
  expect(take()).toEqual(['deals', 'tier', 'banners']);
  await pass(4.9);
  expect(take()).toEqual([]);
  await pass(0.2);
  expect(take()).toEqual(['deals again']);
  await pass(9.8);
  expect(take()).toEqual([]);
  await pass(0.2);
  expect(take()).toEqual(['tier again']);
  broken.delete('deals');
  await pass(20);
  expect(take()).toEqual(['deals again', 'tier again']);
  broken.delete('tier');
  await pass(10);
  expect(take()).toEqual(['tier again']);
  await pass(3600);
  expect(take()).toEqual([]);
});

test('nothing is sent again for a component that has gone', async () => {
  const { take, unmount } = await start();
  take();
  unmount();
  await pass(3600);
  expect([take(), jest.getTimerCount()]).toEqual([[], 0]);
});

test('a new failure is sent again soon, however long an earlier one has lasted', async () => {
  const { take, send } = await start();
  await pass(3600);
  take();
  send('tier');
  await pass(5.1);
  expect(take()).toEqual(['tier', 'deals again']);
});

test('when the connection is back, no load waits for an answer that may never come', async () => {
  const { take, broken, hanging } = await start();
  hanging.add('deals');
  await pass(5.1);
  expect(take()).toEqual(['deals', 'tier', 'banners', 'deals again']);
  hanging.clear();
  broken.clear();
  comeBack();
  await pass(0.1);
  expect(take()).toEqual(['tier again', 'deals again']);
  await pass(3600);
  expect(take()).toEqual([]);
});
