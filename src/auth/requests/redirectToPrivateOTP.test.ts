import { showToast } from '@/platform/toast';
import { RequestFailure } from '@/services/requests/requestFailure';
import { redirectToPrivateOTP } from './redirectToPrivateOTP';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/crashReports', () => ({ log: jest.fn(), recordError: jest.fn() }));

test('a refusal is told in its own words, but for an account that is still being set up; a lost connection apart', () => {
  const [errorCallback, networkErrorCallBack] = [jest.fn(), jest.fn()];
  const report = (error: RequestFailure) =>
    redirectToPrivateOTP({ error, location: 'Products', showToast: true, errorCallback, networkErrorCallBack });
  const refusals = [
    { message: 'Account not found' },
    { message: 'GraphQL error: Closed', data: { error: { message: 'The store is closed' } } },
  ];
  report(new RequestFailure({ graphQLErrors: refusals }));
  report(new RequestFailure({ networkError: { message: 'No internet', headers: {} } }));
  expect((showToast as jest.Mock).mock.calls.map(([message]) => message)).toEqual(['Products: The store is closed']);
  expect(errorCallback.mock.calls).toEqual([['Account not found\nClosed']]);
  expect(networkErrorCallBack).toHaveBeenCalledTimes(1);
});
