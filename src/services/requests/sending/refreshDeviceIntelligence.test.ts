import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { connectDeviceIntelligence } from '@/platform/vendors/deviceIntelligence';
import { refreshDeviceIntelligence, storedDeviceIntelligence } from './refreshDeviceIntelligence';

const service = (answersUntilReady: number) => ({
  isReady: async () => answersUntilReady-- <= 0,
  getSessionId: async () => 'session',
  getLatestDeviceResult: async () => '{"device_intelligence":{"score":1}}',
  sendAttributes: async () => undefined,
});

test.each([
  ['that starts late is waited for', 3, {}, { score: 1, sessionId: 'session' }],
  ['that never starts leaves what it said last', Number.POSITIVE_INFINITY, {}, { score: 9 }],
  ['that hangs keeps nobody waiting', 0, { getSessionId: () => new Promise(() => {}) }, { score: 9 }],
])('a device-intelligence service %s', async (_, answersUntilReady, broken: object, stored) => {
  jest.useFakeTimers();
  keyValueStore.set(storageKeys.DEVICE_INTELLIGENCE, '{"score":9}');
  connectDeviceIntelligence({ ...service(answersUntilReady), ...broken });
  const refreshed = refreshDeviceIntelligence();
  await jest.advanceTimersByTimeAsync(5000);
  await refreshed;
  expect(storedDeviceIntelligence()).toEqual(stored);
  jest.useRealTimers();
});
