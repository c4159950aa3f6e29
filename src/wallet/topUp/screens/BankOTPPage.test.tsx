import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { eServiceTypes } from '@/contract/settings';
import type { ScreenProps } from '@/core/feature';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { activitiesDashboardSlice } from '@/orders/state/activitiesDashboardSlice';
import { resultRead } from '@/services/payments/unreadResults';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import BankOTPPage from './BankOTPPage';

const mockPage: { onAddress?: (address: string) => void } = {};
jest.mock('@/wallet/components/BankPageView', () => ({
  BankPageView: (props: object) => {
    Object.assign(mockPage, props);
    return null;
  },
}));
jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/credit/requests/creditChanged', () => ({ creditChanged: jest.fn() }));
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
  ['fails before it has taken anything', [`${bank}#/error`], [], [[texts.BILL_LEFT_AT_BANK]], ['B-1']],
  ['tells the end', [`${bank}/success`, ends.success_redirect_url], [['PROCESSING']], [], []],
])('if a page %s, the bill stays open only while its result is unknown', (_, addresses, results, toasts, open) => {
  jest.useFakeTimers();
  mockToast.mockClear();
  mockResult.mockClear();
  dispatch(startPurchase({ eService: eServiceTypes.DB_LEDRA, reference: 'B-1' }));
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
  expect(unsettledPayments('creditBill').map(({ reference }) => reference)).toEqual(open);
});
