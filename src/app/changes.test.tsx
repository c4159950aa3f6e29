import { act, renderHook } from '@testing-library/react-native';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import { storageKeys } from '@/contract/names/storageKeys';
import type { DripQuestionRecord } from '@/contract/records/dripQuestion';
import { keyValueStore } from '@/core/keyValueStore';
import * as navigation from '@/core/navigation';
import { saveTokens } from '@/core/session/tokens';
import { useReportIssue } from '@/credit/reports/requests/useReportIssue';
import { useRequestCreditLimit } from '@/credit/requests/useRequestCreditLimit';
import { usePostDripQuestions } from '@/messages/requests/dripQuestions';
import { dripCollection } from '@/messages/state/dripCollection';
import { updatePriceForSpcProduct } from '@/rewards/challenge/requests/prices';
import { redeemExternalVoucher } from '@/rewards/club/requests/promoCodes';
import { useRedeemVouchers } from '@/rewards/club/requests/useRedeemVouchers';
import { startAnew } from '@/services/payments/fakePayments';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useVerifySuki } from '@/storetools/components/contacts/useVerifySuki';
import { sukiCreditLedger } from '@/storetools/requests/customers/sukiCreditLedger';
import { newEntry } from '@/storetools/rules/customers/ledgerEntries';
import { cancelRiderTopUp } from '@/wallet/rider/requests/riderTopUps';
import './store';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

/** Runs a hook's request. */
const run = async <Hook,>(use: () => Hook, send: (hook: Hook) => unknown) => {
  const { result } = renderHook(use);
  await act(async () => {
    send(result.current);
    await whenNoRequestRuns();
  });
};

const customer = { phone_number: '09171234567', first_name: 'Luz', last_name: '' };
const form = { amount: '10', date: 'Jan 5, 2027', otherDetails: 'Bigas' };
const transaction = newEntry({ form, phone_number: customer.phone_number, isAvailCredit: true, outstandingDue: 0 });

const topUp = {
  from_account_id: '7',
  store_username: 'luz',
  c_order_id: 'T-1',
  amount: 300,
  recharge_type_id: 1,
  processing_fee: 0,
};

type Change = (end: (told: unknown) => void) => unknown;

/** Changes whose answers may be empty. Each calls `end` with its result, or opens the screen that is named here. */
const changes: Record<string, [end: unknown, change: Change]> = {
  'a debt': [
    expect.objectContaining(transaction),
    (end) => sukiCreditLedger.addSukiTransaction({ transaction, documentId: 'a' }).then(end),
  ],
  'a price for the challenge': [
    { id: '1', name: 'Suka', store_price: 12.5 },
    (end) => updatePriceForSpcProduct({ id: '1', name: 'Suka' }, { price: '12.5' }).then(end),
  ],
  'an answer to a question, which isn’t asked again,': [
    [],
    (end) => {
      dripCollection.update({ collection: [{ id: '1' } as DripQuestionRecord] });
      return run(
        () => usePostDripQuestions({ onComplete: () => end(dripCollection.get().collection) }),
        ({ postDripQuestionsGQL }) => postDripQuestionsGQL('1', { field_name: 'goods', values: ['Suka'] }),
      );
    },
  ],
  'a cancelled rider': ['CANCEL_SUCCESS', (end) => cancelRiderTopUp({ id: 'R-1', amount: 300 }).then(end)],
  'a request for a rider': [
    {},
    (end) =>
      run(
        () => useRequestTopup({ onCompleted: end, onFailed: () => end('failed'), onUnknown: () => end('not known') }),
        ({ requestTopup }) => requestTopup({ data: topUp, terms: typedSum }),
      ),
  ],
  'a report about store credit': [
    '',
    (end) =>
      run(
        () => useReportIssue({ onSent: end, onNotSent: () => end('failed') }),
        ({ sendReport }) => sendReport({ details: '', credit_info_id: 1, issue_type_id: 1 }),
      ),
  ],
  'a request for a higher limit': [
    'RequestCreditLimit',
    () => run(useRequestCreditLimit, ({ requestNewLimit }) => requestNewLimit()),
  ],
};

/** Codes for which a customer gets something. A service may answer `null` to say that a code isn't valid. */
const codes: Record<string, Change> = {
  'a promo code': (end) => redeemExternalVoucher('P-1').then(end, () => {}),
  'a coupon': (end) =>
    run(
      () => useRedeemVouchers({ onCompleted: end, onErrorRedeemCoupon: () => {} }),
      ({ redeemCoupon }) => redeemCoupon({ mobile_number: '0917', passcode: '', coupon_ids: ['1'] }),
    ),
  'a new customer’s code': () =>
    run(
      () => useVerifySuki(customer, () => {}),
      ({ verifySuki }) => verifySuki('123456'),
    ),
};

/** Makes a change whose answer is empty. Returns what `end` was called with, and the screens that were opened. */
const makeWithEmptyAnswer = async (change: Change, body: object | string = '') => {
  startAnew();
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
  fakeBackEnd(({ url }) => ({ body: url.includes('graphql') ? { data: { response: null } } : body }));
  const end = jest.fn();
  jest.spyOn(navigation, 'navigate').mockImplementation(end as never);
  await change(end);
  return end.mock.calls.map(([first]) => first);
};

test.each(Object.entries(changes))('%s counts as saved if the answer is empty', async (_, [told, change]) => {
  for (const body of ['', 'OK', { success: true }, { data: null }]) {
    expect(await makeWithEmptyAnswer(change, body)).toEqual([told]);
  }
});

test('a request for a rider doesn’t count as made if the answer has only a message', async () => {
  const [, ask] = changes['a request for a rider']!;
  expect(await makeWithEmptyAnswer(ask, { data: null, message: 'No rider today' })).toEqual(['not known']);
});

test.each(Object.entries(codes))('%s doesn’t count as accepted if the answer is empty', async (_, change) => {
  expect(await makeWithEmptyAnswer(change)).toEqual([]);
});
