import { addEventListener, fetch } from '@react-native-community/netinfo';

jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn(), fetch: jest.fn() }));
jest.useFakeTimers();
const { followConnection, readNetworkState } = jest.requireActual<typeof import('./network')>('./network');

const unknown = { type: 'unknown', isConnected: false };
const wifi = { type: 'wifi', isConnected: true };
const none = { type: 'none', isConnected: false };

test.each([
  ['finds its network', [unknown, wifi, none], [true, false]],
  ['starts without one', [unknown, none, wifi], [false, true]],
  ['has no name for it', [unknown, unknown], [true]],
])('a phone that %s', async (_, states, expected) => {
  const heard: boolean[] = [];
  jest.mocked(addEventListener).mockImplementation((listener) => {
    for (const state of states) listener(state as never);
    return () => {};
  });
  followConnection((isConnected) => heard.push(isConnected));
  jest.runAllTimers();
  expect(heard).toEqual(expected);
});

test('a phone that does not know its network yet counts as connected', async () => {
  jest.mocked(fetch).mockResolvedValue(unknown as never);
  expect((await readNetworkState()).isConnected).toBe(true);
});
