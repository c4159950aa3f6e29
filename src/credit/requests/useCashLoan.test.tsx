import { act, renderHook } from '@testing-library/react-native';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useCashLoan } from './useCashLoan';

test.each([
  [404, false],
  [429, true],
  [503, true],
])('a loan service that answers with %i is out of order: %s', async (status, isOutOfOrder) => {
  sessionOperations.signIn('token');
  fakeBackEnd(() => ({ status, body: {} }));
  const { result } = renderHook(useCashLoan);
  await act(async () => {
    result.current.getCashLoanConfiguration();
    await whenNoRequestRuns();
  });
  expect(result.current).toMatchObject({ loading: false, isOutboundError: isOutOfOrder });
});
