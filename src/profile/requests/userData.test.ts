import { sessionOperations } from '@/core/session';
import { UserContext } from '@/profile/state/userContext';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { runOperation } from '@/services/requests/runOperation';
import { coinsChanged, getProfile, getWallets } from './userData';

jest.mock('@/services/requests/runOperation', () => ({ runOperation: jest.fn() }));
const send = jest.mocked(runOperation);

beforeEach(() => {
  send.mockReset();
  sessionOperations.signOut();
  sessionOperations.signIn('first account');
});

test('profile and coins are kept in one record, and two calls at the same time share a request', async () => {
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

test('a failure ends the loading state and keeps the known data', async () => {
  UserContext.update({ profileDetails: { points: 5 } });
  send.mockRejectedValue(new Error('no network'));
  await getProfile();
  expect(UserContext.get()).toMatchObject({ profileDetails: { points: 5 }, fetchingProfile: false });
});

test('after an answer without coins, the old coins do not count as new', async () => {
  UserContext.update({ profileDetails: { points: 5 } });
  send.mockResolvedValueOnce({ response: {} }).mockResolvedValueOnce({ response: { points: 9 } });
  expect([await coinsChanged(), await coinsChanged()]).toEqual([false, true]);
});

test.each([
  ['a payment', getWallets, coinsChanged],
  ['others have come', getProfile, getWallets],
])('coins that were requested before %s never appear after it', async (_, askFirst, askThen) => {
  let answerLate = (_: object) => {};
  send.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerLate = resolve as typeof answerLate;
      }),
  );
  const before = askFirst();
  send.mockResolvedValue({ response: { points: 950 } });
  await askThen();
  answerLate({ response: { points: 1000, fmcgStoreId: '7' } });
  await before;
  expect(UserContext.get().profileDetails).toEqual({ points: 950, fmcgStoreId: '7' });
});

test('an answer for the last account never appears for the next one, which sends its own request', async () => {
  send.mockImplementation(jest.requireActual('@/services/requests/runOperation').runOperation);
  const waits = [20, 0];
  fakeBackEnd(async () => {
    const wait = waits.shift();
    await new Promise((resolve) => setTimeout(resolve, wait));
    return { body: { data: { response: { points: wait ? 9999 : 1 } } } };
  });
  const late = getWallets();
  await new Promise((resolve) => setTimeout(resolve));
  sessionOperations.signOut();
  sessionOperations.signIn('second account');
  await getWallets();
  await late;
  expect(waits).toEqual([]);
  expect(UserContext.get().profileDetails).toEqual({ points: 1 });
});
