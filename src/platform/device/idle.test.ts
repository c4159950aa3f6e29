jest.useFakeTimers();

const openIn = async (place: { document?: object }) => {
  jest.resetModules();
  Reflect.deleteProperty(globalThis, 'document');
  Object.assign(globalThis, place);
  return import('./idle');
};
const browser = { document: { addEventListener: () => {} } };

test('loads code for a press first, then code for the open screen, then the rest, one part at a time', async () => {
  const { fetchUrgent, fetchNext, fetchForOpenScreen, fetchInBackground } = await openIn(browser);
  const begun: string[] = [];
  const ends: Record<string, () => void> = {};
  const part = (name: string) => () => {
    begun.push(name);
    return new Promise<void>((end) => {
      ends[name] = end;
    });
  };
  fetchForOpenScreen(part('seen'));
  fetchForOpenScreen(part('seen below'));
  fetchNext([part('tab'), part('other tab')]);
  fetchInBackground(part('unseen'));
  fetchNext([part('next of the open screen')]);
  await jest.advanceTimersByTimeAsync(1000);
  fetchUrgent(part('pressed'));
  expect(begun).toEqual(['seen', 'pressed']);

  const order = ['seen', 'pressed', 'seen below', 'unseen', 'next of the open screen', 'tab', 'other tab'];
  for (const name of order.slice(0, -2)) {
    ends[name]!();
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(begun).toEqual(order.slice(0, -1));
  // 'tab' never finishes loading. So 'other tab' stops waiting for it after a few seconds, and starts to load.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(begun).toEqual(order);
});

test('on a phone, code never waits for data, because the phone has all code already', async () => {
  const { fetchUrgent, fetchForOpenScreen, fetchInBackground } = await openIn({});
  fetchUrgent(() => new Promise(() => {}));
  const seen = jest.fn(async () => {});
  const unseen = jest.fn(async () => {});
  fetchForOpenScreen(seen);
  fetchInBackground(unseen);
  await jest.advanceTimersByTimeAsync(100);
  expect([seen, unseen].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
