import { showToast } from '@/platform/messages/toast';
import { connectDeviceIntelligence } from '@/platform/vendors/deviceIntelligence';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { getShieldDeviceIntelligence } from './shieldDeviceIntelligence';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/vendors/crashReports', () => ({ log: jest.fn(), recordError: jest.fn() }));

const service = {
  isReady: async () => true,
  getSessionId: async () => 'session',
  getLatestDeviceResult: async () => '{"device_intelligence":{"score":1}}',
  sendAttributes: async () => undefined,
};

test('a request is sent with the newest data about the device; if there is none, its caller is told', async () => {
  const onShieldDataFailed = jest.fn();
  const sent: object[] = [];
  const send = () =>
    getShieldDeviceIntelligence({
      mpin: '2580',
      onShieldDataReceived: (request) => void sent.push({ ...request, device: storedDeviceIntelligence() }),
      onShieldDataFailed,
    });

  connectDeviceIntelligence(service);
  await send();
  connectDeviceIntelligence({ ...service, getSessionId: () => Promise.reject(new Error()) });
  await send();
  expect(sent).toEqual([{ mpin: '2580', device: { score: 1, sessionId: 'session' } }]);
  expect([onShieldDataFailed.mock.calls.length, jest.mocked(showToast).mock.calls.length]).toEqual([1, 1]);
});
