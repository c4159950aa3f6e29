jest.useFakeTimers();

const openIn = async (place: { document?: object }) => {
  jest.resetModules();
  Reflect.deleteProperty(globalThis, 'document');
  Object.assign(globalThis, place);
  return import('./idle');
};
const browser = { document: { addEventListener: () => {} } };

test('code that a press waits for comes first, then what can be seen, then the rest: one part after the other', async () => {
  const { fetchFirst, fetchNext, fetchSeen, fetchUnseen } = await openIn(browser);
  const begun: string[] = [];
  const ends: Record<string, () => void> = {};
  const part = (name: string) => () => {
    begun.push(name);
    return new Promise<void>((end) => {
      ends[name] = end;
    });
  };
  fetchSeen(part('seen'));
  fetchSeen(part('seen below'));
  fetchNext([part('tab'), part('other tab')]);
  fetchUnseen(part('unseen'));
  fetchNext([part('next of the open screen')]);
  await jest.advanceTimersByTimeAsync(1000);
  fetchFirst(part('pressed'));
  expect(begun).toEqual(['seen', 'pressed']);

  const order = ['seen', 'pressed', 'seen below', 'unseen', 'next of the open screen', 'tab', 'other tab'];
  for (const name of order.slice(0, -2)) {
    ends[name]!();
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(begun).toEqual(order.slice(0, -1));
  // One that never comes holds up the others only for a while.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(begun).toEqual(order);
});

test('a phone has all code already: none waits for data that is still to come', async () => {
  const { fetchFirst, fetchSeen, fetchUnseen } = await openIn({});
  fetchFirst(() => new Promise(() => {}));
  const seen = jest.fn(async () => {});
  const unseen = jest.fn(async () => {});
  fetchSeen(seen);
  fetchUnseen(unseen);
  await jest.advanceTimersByTimeAsync(100);
  expect([seen, unseen].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
