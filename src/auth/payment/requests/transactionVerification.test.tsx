import { act, renderHook } from '@testing-library/react-native';
import { mpinMessageParts } from '@/contract/mpinMessages';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { cancelTransaction, holdTransaction } from '@/services/payments/heldTransaction';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import '@/app/store';
import { getAssessmentId, useTransactionVerifyMPIN, useTransactionVerifyOTP } from './transactionVerification';

const hold = () => {
  const heard: string[] = [];
  holdTransaction({
    endpoint: 'pay',
    riskId: 'risk-1',
    onAuthorized: () => heard.push('authorized'),
    onRejected: () => heard.push('rejected'),
    onUnsettled: () => heard.push('not known'),
  });
  return heard;
};

const refused = (code: string, message = 'No') => ({ body: { errors: [{ message, code }] } });
const answered = (answer: object | null) => ({
  body: { data: { transaction_verify_otp: answer, transaction_verify_mpin: answer } },
});
const { ERROR_MAY, BESES_PA_PARA_SUBUKANG_MULI: tries } = mpinMessageParts;

test.each([
  ['a wrong code', useTransactionVerifyOTP, refused('MS-OTP-004'), 'rejected'],
  ['a wrong MPIN', useTransactionVerifyMPIN, refused('', `${ERROR_MAY[0]} 2 ${tries[0]}`), 'rejected'],
  ['a proof that is not accepted', useTransactionVerifyMPIN, answered({ verified: false }), 'rejected'],
  ['an unknown error', useTransactionVerifyOTP, refused('UPSTREAM'), 'not known'],
  ['an unknown error for an MPIN', useTransactionVerifyMPIN, refused('UPSTREAM'), 'not known'],
  ['an empty answer', useTransactionVerifyOTP, answered(null), 'not known'],
  ['an answer without a result', useTransactionVerifyMPIN, answered({ verified: null }), 'not known'],
  ['a fault of the service', useTransactionVerifyOTP, { status: 500 }, 'not known'],
])('the outcome of a payment if its owner leaves after %s', async (_, useProof, answer, outcome) => {
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  const heard = hold();
  fakeBackEnd(({ name }) => (/verify/i.test(name) ? answer : { body: { data: {} } }));
  const { result } = renderHook(useProof as () => object);
  await act(async () => {
    for (const verify of Object.values(result.current)) if (typeof verify === 'function') verify({});
    await whenNoRequestRuns();
  });
  cancelTransaction();
  expect(heard).toEqual([outcome]);
});

test.each([refused('UNAUTHENTICATED', 'Not right'), { status: 401, body: { message: 'Not right' } }])(
  'an owner reads that the MPIN is wrong, even if the service calls it a missing sign-in (%j)',
  async (answer) => {
    saveTokens({ accessToken: 'token', refreshToken: 'renew' });
    fakeBackEnd(({ name }) => (name === 'VerifyMpin' ? answer : { body: { data: {} } }));
    const onProofUnchecked = jest.fn();
    const { result } = renderHook(() => useTransactionVerifyMPIN({ onProofUnchecked }));
    await act(async () => {
      result.current.verifyMPIN({});
      await whenNoRequestRuns();
    });
    expect(onProofUnchecked.mock.calls).toEqual([['Not right']]);
  },
);

test('the outcome is not known if the owner leaves while the service checks the proof', async () => {
  const heard = hold();
  fakeBackEnd(({ name }) => {
    if (name !== 'TransactionVerifyOtp') return { body: { data: {} } };
    cancelTransaction();
    return refused('MS-OTP-004');
  });
  const { result } = renderHook(() => useTransactionVerifyOTP());
  await act(async () => {
    result.current.verifyOTP({});
    await whenNoRequestRuns();
  });
  expect(heard).toEqual(['not known']);
});

test('a proof names its payment even if the storage of the device is full', () => {
  jest.spyOn(keyValueStore, 'multiSet').mockImplementationOnce(() => {});
  hold();
  expect(getAssessmentId()).toBe('risk-1');
});
