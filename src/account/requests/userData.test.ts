import { UserContext } from '@/account/state/userContext';
import { sessionOperations } from '@/core/session';
import { runOperation } from '@/services/requests/runOperation';
import { getProfile, getWallets } from './userData';

jest.mock('@/services/requests/runOperation', () => ({ runOperation: jest.fn() }));
const send = jest.mocked(runOperation);

beforeEach(() => {
  send.mockReset();
  sessionOperations.signOut();
  sessionOperations.signIn('first account');
});

test('profile and coins meet in one record, and two who ask at once share a request', async () => {
  send.mockImplementation(async ({ location }) => ({
    response: location === 'GET_PROFILE' ? { fmcgStoreId: '7', points: 10 } : { points: 25 },
  }));
  await Promise.all([getProfile(), getProfile()]);
  await getWallets();
  expect(UserContext.get()).toEqual({
    profileDetails: { fmcgStoreId: '7', points: 25 },
    fetchingProfile: false,
    getProfileLoading: false,
  });
  expect(send).toHaveBeenCalledTimes(2);
});

test('a failure ends the loading state and keeps what is known', async () => {
  UserContext.update({ profileDetails: { points: 5 } });
  send.mockRejectedValue(new Error('no network'));
  await getProfile();
  expect(UserContext.get()).toMatchObject({ profileDetails: { points: 5 }, fetchingProfile: false });
});

test("an answer for the account before never shows as the next one's, who gets a request of its own", async () => {
  let answer = (_: object) => {};
  send.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve as typeof answer;
      }),
  );
  const late = getWallets();
  sessionOperations.signOut();
  sessionOperations.signIn('second account');
  send.mockResolvedValueOnce({ response: { points: 1 } });
  await getWallets();
  answer({ response: { points: 9999 } });
  await late;
  expect(UserContext.get().profileDetails).toEqual({ points: 1 });
});
