import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd, whenQuiet } from '@/services/requests/fakeBackEnd';
import { cancelTransaction, holdTransaction } from '@/services/requests/heldTransaction';
import '@/app/store';
import { getAssessmentId, useTransactionVerifyOTP } from './transactionVerification';

const hold = () => {
  const heard: string[] = [];
  holdTransaction({
    endpoint: 'pay',
    riskId: 'risk-1',
    riskState: 'AUTHORIZE',
    onReleased: () => {},
    onAuthorized: () => heard.push('authorized'),
    onRejected: () => heard.push('rejected'),
    onUnsettled: () => heard.push('not known'),
  });
  return heard;
};

const refused = { body: { errors: [{ message: 'Wrong', code: 'MS-OTP-004' }] } };

test.each([
  ['while its proof is on the way', { status: 503 }, 'not known'],
  ['after a wrong code', refused, 'rejected'],
] as const)('a payment whose owner leaves %s', async (_, answer, outcome) => {
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  const heard = hold();
  const isOnTheWay = outcome === 'not known';
  fakeBackEnd(({ name }) => {
    if (name !== 'TransactionVerifyOtp') return { body: { data: {} } };
    if (isOnTheWay) cancelTransaction();
    return answer;
  });
  const { result } = renderHook(() => useTransactionVerifyOTP());
  await act(async () => {
    result.current.verifyOTP({});
    await whenQuiet();
  });
  if (!isOnTheWay) cancelTransaction();
  expect(heard).toEqual([outcome]);
});

test('a proof names its payment on a full device, too', () => {
  jest.spyOn(keyValueStore, 'multiSet').mockImplementationOnce(() => {});
  hold();
  expect(getAssessmentId()).toBe('risk-1');
});
