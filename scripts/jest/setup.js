// Takes the place of the phone's storage, and keeps the values in memory.
jest.mock('react-native-mmkv', () => {
  const stores = new Map();
  return {
    existsMMKV: (id) => stores.has(id),
    deleteMMKV: (id) => stores.delete(id),
    createMMKV: ({ id }) => {
      const values = stores.get(id) ?? new Map();
      stores.set(id, values);
      const read = (type) => (key) => {
        const value = values.get(key);
        return typeof value === type ? value : undefined;
      };
      return {
        set: (key, value) => values.set(key, value),
        getString: read('string'),
        getNumber: read('number'),
        getBoolean: read('boolean'),
        contains: (key) => values.has(key),
        remove: (key) => values.delete(key),
        getAllKeys: () => [...values.keys()],
        clearAll: () => values.clear(),
      };
    },
  };
});
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('expo-secure-store', () => {
  const items = new Map();
  return { getItem: (key) => items.get(key) ?? null, setItem: (key, value) => items.set(key, value) };
});
jest.mock('@/platform/device/uniqueId', () => ({ uniqueId: () => require('node:crypto').randomUUID() }));
jest.mock('@/platform/device/device', () => ({
  __esModule: true,
  deviceBrand: 'Maker',
  deviceModel: 'Model 1',
  operatingSystem: 'android',
  systemVersion: 34,
  readMaximumMemory: async () => 512 * 2 ** 20,
}));
jest.mock('@/platform/device/phoneSettings', () => ({
  openAppSettings: async () => true,
  openLocationSettings: async () => true,
}));
jest.mock('@/platform/device/network', () => ({
  __esModule: true,
  readNetworkState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
  followConnection: (listener) => {
    listener(true);
    return () => {};
  },
}));
jest.mock('@/platform/storage/cookies', () => ({ __esModule: true, areCookiesKept: false, clearCookies: jest.fn() }));
// Tests run as on a new phone, which has no databases of an earlier version.
jest.mock('@/platform/storage/hasDatabases', () => ({ __esModule: true, hasDatabases: async () => false }));
