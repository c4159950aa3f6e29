import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { eServiceTypes } from '@/contract/settings';
import type { ScreenProps } from '@/core/feature';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { usedBankPages } from '@/credit/requests/outstandingBills';
import { activitiesDashboardSlice } from '@/orders/state/activitiesDashboardSlice';
import { UserContext } from '@/profile/state/userContext';
import { resultRead } from '@/services/payments/unreadResults';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import BankOTPPage from './BankOTPPage';
import TopUpTransactionSuccess from './TopUpTransactionSuccess';

const mockPage: { onAddress?: (address: string) => void; onPressBack?: () => void } = {};
jest.mock('@/wallet/components/BankPageView', () => ({
  BankPageView: (props: object) => {
    Object.assign(mockPage, props);
    return null;
  },
}));
jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children, onPressBack }: { children: unknown; onPressBack: () => void }) => {
    Object.assign(mockPage, { onPressBack });
    return children;
  },
}));
jest.mock('@/credit/requests/creditChanged', () => ({ creditChanged: jest.fn() }));
const mockFrame: { title?: string; emphasis?: string } = {};
jest.mock('@/checkout/components/ResultFrame', () => ({
  ResultFrame: (props: object) => {
    Object.assign(mockFrame, props);
    return null;
  },
}));
const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));
const mockResult = jest.fn();
jest.mock('@/eservices/payment/components/endings', () => ({
  openResult: ({ statusInfo }: { statusInfo: { status: string } }) => mockResult(statusInfo.status),
}));

const store = connectSlices(paymentDetailsSlice, screensHistorySlice, activitiesDashboardSlice);
const bank = 'https://bank.example';
const ends = { success_redirect_url: 'https://app.example/paid', failure_redirect_url: 'https://app.example/failed' };

afterEach(() => jest.useRealTimers());

test.each([
  ['fails once it has called the bill paid', [`${bank}/success`, `${bank}#/error`], [['PROCESSING']], [], ['B-1']],
  ['fails before it has taken anything', [`${bank}#/error`], [], [[texts.BILL_LEFT_AT_BANK]], ['a new page']],
  ['tells the end', [`${bank}/success`, ends.success_redirect_url], [['PROCESSING']], [], []],
])('if a page %s, the bill stays open only while its result is unknown', (_, addresses, results, toasts, open) => {
  jest.useFakeTimers();
  mockToast.mockClear();
  mockResult.mockClear();
  dispatch(startPurchase({ eService: eServiceTypes.DB_LEDRA, reference: 'B-1', selectedMerchant: { billId: 7 } }));
  keepPayment('creditBill', { reference: 'B-1', startedAt: Date.now() });
  const props = {
    route: { params: { response: ends, statusInfo: { status: 'PROCESSING' } } },
    navigation: { goBack: jest.fn() },
  };
  render(
    <Provider store={store}>
      <BankOTPPage {...(props as unknown as ScreenProps<'BankOTPPage'>)} />
    </Provider>,
  );
  act(() => {
    dispatch(startPurchase({ eService: eServiceTypes.DB_TELCO, reference: 'L-1' }));
    for (const address of addresses) mockPage.onAddress?.(address);
    jest.advanceTimersByTime(3000);
  });
  expect([mockResult.mock.calls, mockToast.mock.calls]).toEqual([results, toasts]);
  resultRead('B-1');
  const pages = unsettledPayments('creditBill').map(({ reference }) =>
    usedBankPages.has('7') ? 'a new page' : reference,
  );
  expect(pages).toEqual(open);
});

test.each<['success' | 'failure', string, string, string]>([
  ['success', 'PENDING', texts.TOP_UP_PROCESSING, ''],
  ['success', 'COMPLETED_SUCCESS', texts.TOP_UP_SUCCESSFUL, '₱1,500.00.'],
  ['success', '', texts.TOP_UP_SUCCESSFUL, '₱1,500.00.'],
  ['failure', 'COMPLETED_SUCCESS', texts.TOP_UP_SUCCESSFUL, '₱1,500.00.'],
])('after a bank’s page for a %s, a top-up with the status %s reads “%s”', async (...given) => {
  const [end, request_status, title, balance] = given;
  const response = {
    success_redirect_url: `${ends.success_redirect_url}?pm_req_id=7`,
    failure_redirect_url: `${ends.failure_redirect_url}?pm_req_id=7`,
  };
  sessionOperations.signIn('token');
  UserContext.update({ profileDetails: { points: 300 } });
  fakeBackEnd(({ url }) => ({
    body: { data: url.includes('status') ? { request_status } : { response: { points: '300' } } },
  }));
  const navigation = { replace: jest.fn() };
  const open = (Page: typeof BankOTPPage | typeof TopUpTransactionSuccess, params: object) =>
    render(
      <Provider store={store}>
        <Page {...({ route: { params }, navigation } as never as ComponentProps<typeof Page>)} />
      </Provider>,
    );
  open(BankOTPPage, { response });
  await act(async () => {
    mockPage.onAddress?.(response[`${end}_redirect_url`]);
    await whenNoRequestRuns();
  });
  open(TopUpTransactionSuccess, navigation.replace.mock.calls[0][1]);
  expect(mockFrame).toMatchObject({ title, emphasis: undefined });
  act(() => UserContext.update({ profileDetails: { points: 1500 } }));
  expect(mockFrame.emphasis ?? '').toBe(balance);
});

test.each([
  ['has called it paid', [`${bank}/success`], [['TopUpTransactionSuccess', 'PROCESSING']], 0],
  ['has not taken anything', [`${bank}/login`], [], 1],
])(
  'after a bank’s page that %s, Back leads to the form only if nothing was paid',
  async (_, addresses, results, backs) => {
    const navigation = { replace: jest.fn(), goBack: jest.fn() };
    const props = { route: { params: { response: ends } }, navigation } as never as ScreenProps<'BankOTPPage'>;
    dispatch(startPurchase({}));
    render(
      <Provider store={store}>
        <BankOTPPage {...props} />
      </Provider>,
    );
    await act(async () => {
      for (const address of addresses) mockPage.onAddress?.(address);
      mockPage.onPressBack?.();
    });
    const opened = navigation.replace.mock.calls.map(([name, { status }]) => [name, status]);
    expect([opened, navigation.goBack.mock.calls.length]).toEqual([results, backs]);
  },
);

test('while the app asks how a top-up has ended, Back doesn’t hide the result', async () => {
  let answer = () => {};
  const asked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  fakeBackEnd(({ url }) => (url.includes('status') ? asked.then(() => ({})) : {}));
  const response = { ...ends, failure_redirect_url: `${ends.failure_redirect_url}?pm_req_id=7` };
  const navigation = { replace: jest.fn(), goBack: jest.fn() };
  const props = { route: { params: { response } }, navigation } as never as ScreenProps<'BankOTPPage'>;
  render(
    <Provider store={store}>
      <BankOTPPage {...props} />
    </Provider>,
  );
  await act(async () => mockPage.onAddress?.(ends.success_redirect_url));
  await act(async () => mockPage.onPressBack?.());
  await act(async () => {
    answer();
    await whenNoRequestRuns();
  });
  const opened = navigation.replace.mock.calls.map(([name, { status }]) => [name, status]);
  expect([opened, navigation.goBack.mock.calls]).toEqual([[['TopUpTransactionSuccess', 'SUCCESS']], []]);
});
