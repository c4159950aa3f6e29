import { addEventListener, fetch } from '@react-native-community/netinfo';

jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn(), fetch: jest.fn() }));
const { followConnection, readNetworkState } = jest.requireActual<typeof import('./network')>('./network');

test('a phone that does not know its network yet counts as connected', async () => {
  const states = [
    { type: 'unknown', isConnected: false },
    { type: 'wifi', isConnected: true },
    { type: 'none', isConnected: false },
  ];
  const heard: boolean[] = [];
  jest.mocked(addEventListener).mockImplementation((listener) => {
    for (const state of states) listener(state as never);
    return () => {};
  });
  followConnection((isConnected) => heard.push(isConnected));
  expect(heard).toEqual([true, false]);
  jest.mocked(fetch).mockResolvedValue(states[0] as never);
  expect((await readNetworkState()).isConnected).toBe(true);
});
