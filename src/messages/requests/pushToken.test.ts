import { sessionOperations } from '@/core/session';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { registerPushToken } from './pushToken';

let mockGiveToken: (token: string) => void;
jest.mock('@/platform/messages/notifications', () => ({
  createNotificationChannel: async () => {},
  requestLocalNotificationPermission: async () => {},
}));
jest.mock('@/platform/messages/push', () => ({
  getPushToken: () => new Promise<string>((give) => (mockGiveToken = give)),
}));

test.each([
  ['is saved for its owner', () => {}, ['saveDeviceToken']],
  ['that comes after a sign-out is not saved for the next owner', () => sessionOperations.signOut(), []],
])('a token for push messages %s', async (_, meanwhile, expected) => {
  const requests = fakeBackEnd(() => ({ body: {} }));
  sessionOperations.signIn('access');
  registerPushToken();
  await whenNoRequestRuns();
  meanwhile();
  mockGiveToken('token');
  await whenNoRequestRuns();
  expect(requests.map(({ name }) => name)).toEqual(expected);
});
