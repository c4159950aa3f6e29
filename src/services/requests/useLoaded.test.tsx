import { act, renderHook } from '@testing-library/react-native';
import { sessionOperations } from '@/core/session';
import * as network from '@/platform/device/network';
import { fakeBackEnd, whenNoRequestRuns } from './fakeBackEnd';
import { useLoad } from './useLoad';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

const query = 'query getGoods($of: Int) { response: get_goods(of: $of) }';
const goodsOf = ({ body }: { body?: unknown }) => JSON.parse(String(body)).variables.of;

let tellConnection: (isConnected: boolean) => void;
const reconnect = () => [false, true].forEach(tellConnection);
beforeEach(() => {
  sessionOperations.signIn('token');
  jest.spyOn(network, 'followConnection').mockImplementation((listener) => {
    tellConnection = listener;
    listener(true);
    return () => {};
  });
});

test('data never shows under other variables, also when its answer comes late', async () => {
  fakeBackEnd(async (asked) => {
    const of = goodsOf(asked);
    await new Promise((resolve) => setTimeout(resolve, of === 1 ? 30 : 1));
    return { body: { data: { response: of } } };
  });
  const seen: unknown[] = [];
  const { rerender } = renderHook(
    ({ of }: { of: number }) => {
      const { status, data } = useLoaded<{ response: number }>({ query, location: 'GOODS' }, { of });
      seen.push([of, status, data?.response]);
    },
    { initialProps: { of: 1 } },
  );
  rerender({ of: 2 });
  await act(whenNoRequestRuns);
  rerender({ of: 3 });
  await act(whenNoRequestRuns);
  expect(new Set(seen.map(String))).toEqual(
    new Set(['1,loading,', '2,loading,', '2,loaded,2', '3,loading,', '3,loaded,3']),
  );
});

test('a failure is tried again with the connection, and a failed reload keeps what is there', async () => {
  const answers = [undefined, 'rice', undefined, 'soap'];
  fakeBackEnd(() => {
    const response = answers.shift();
    return response ? { body: { data: { response } } } : { status: 503 };
  });
  const { result } = renderHook(() => useLoaded<{ response: string }>({ query, location: 'GOODS' }));
  const once = async (step: () => unknown) => {
    await act(async () => {
      await step();
      await whenNoRequestRuns();
    });
    const { status, data, isReloading } = result.current;
    return [status, data?.response, isReloading];
  };
  expect(await once(whenNoRequestRuns)).toEqual(['failed', undefined, false]);
  expect(await once(() => reconnect())).toEqual(['loaded', 'rice', false]);
  expect(await once(() => result.current.reload())).toEqual(['loaded', 'rice', false]);
  expect(await once(() => reconnect())).toEqual(['loaded', 'soap', false]);
  // When the connection comes back now, nothing loads again, because the last request has worked.
  expect([await once(() => reconnect()), answers]).toEqual([['loaded', 'soap', false], []]);
});

test('a request whose answer was lost with the connection is sent again', async () => {
  const answers = [new Promise<string>(() => {}), Promise.resolve('rice')];
  const { result } = renderHook(() => useLoad(() => answers.shift()!));
  await act(async () => reconnect());
  expect(result.current.data).toBe('rice');
});

test('data that was loaded before another key counts as old at once, so nobody pays an old sum', async () => {
  const { result, rerender } = renderHook(({ key }: { key: string | false }) => useLoad(async () => 5, key), {
    initialProps: { key: 'credit' as string | false },
  });
  await act(async () => {});
  expect(result.current.isReloading).toBe(false);
  rerender({ key: false });
  rerender({ key: 'credit' });
  expect(result.current.isReloading).toBe(true);
  await act(async () => {});
  expect(result.current.isReloading).toBe(false);
});

describe('pages', () => {
  const pages: Record<string, { items: { id: number; at?: string }[]; next?: string }> = {
    first: { items: [{ id: 1 }, { id: 2 }], next: 'b' },
    b: { items: [{ id: 2, at: 'b' }, { id: 3 }], next: 'c' },
    c: { items: [{ id: 4 }] },
  };

  test('come one at a time, each record once, and a failed one keeps the list', async () => {
    const asked: (string | undefined)[] = [];
    let isDown = false;
    let downFrom: string | undefined;
    const { result } = renderHook(() =>
      usePages(async (next?: string) => {
        asked.push(next);
        if (isDown || (next && next === downFrom)) throw new Error('No answer');
        return pages[next ?? 'first']!;
      }),
    );
    const once = async (step?: () => unknown) => {
      await act(async () => void step?.());
      return [result.current.status, result.current.items.map(({ id }) => id).join()];
    };
    expect(await once()).toEqual(['loaded', '1,2']);
    const twice = () => {
      result.current.loadMore?.();
      result.current.loadMore?.();
    };
    expect(await once(twice)).toEqual(['loaded', '1,2,3']);
    expect(result.current.items[1]).toEqual({ id: 2, at: 'b' });
    isDown = true;
    expect(await once(twice)).toEqual(['moreFailed', '1,2,3']);
    expect(await once(twice)).toEqual(['moreFailed', '1,2,3']);
    isDown = false;
    expect(await once(() => result.current.retry())).toEqual(['loaded', '1,2,3,4']);
    expect([result.current.loadMore, asked]).toEqual([undefined, [undefined, 'b', 'c', 'c']]);
    // When the list loads again, it loads all its pages, so that the owner stays at the same position.
    pages.c!.items = [{ id: 5 }];
    for (let time = 0; time < 2; time++) {
      expect(await once(() => result.current.reload())).toEqual(['loaded', '1,2,3,5']);
    }
    expect([result.current.loadMore, asked.slice(7)]).toEqual([undefined, [undefined, 'b', 'c']]);
    // The first page has a new item, and the next page fails to load. The list shows the new item and the old ones.
    pages.first!.items = [{ id: 0 }, { id: 1, at: 'first' }];
    downFrom = 'b';
    expect(await once(() => result.current.reload())).toEqual(['loaded', '0,1,2,3,5']);
    expect(result.current.items[1]).toEqual({ id: 1, at: 'first' });
  });

  test('for an earlier key are dropped', async () => {
    const waiting: (() => void)[] = [];
    const { result, rerender } = renderHook(
      ({ key }: { key: string }) =>
        usePages(async (next?: string) => {
          if (next) await new Promise<void>((resolve) => waiting.push(resolve));
          return { items: [{ id: `${key}${next ?? ''}` }], next: next ? undefined : '2' };
        }, key),
      { initialProps: { key: 'rice' } },
    );
    await act(async () => {});
    await act(async () => result.current.loadMore?.());
    rerender({ key: 'soap' });
    expect([result.current.status, result.current.items]).toEqual(['loading', []]);
    await act(async () => {});
    await act(async () => result.current.loadMore?.());
    await act(async () => waiting[0]?.());
    expect([result.current.status, result.current.items]).toEqual(['loadingMore', [{ id: 'soap' }]]);
    await act(async () => waiting[1]?.());
    expect(result.current.items).toEqual([{ id: 'soap' }, { id: 'soap2' }]);
  });
});
