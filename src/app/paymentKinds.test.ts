import { supplierPaymentService } from '@/checkout/requests/supplierPayments';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { supplierPayee } from '@/checkout/rules/supplierPaymentBody';
import { storageKeys } from '@/contract/names/storageKeys';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { Numeric } from '@/contract/records/values';
import { OutboundQrTypes, QRTypes } from '@/contract/scanner';
import { eServiceTypes } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { services } from '@/eservices/payment/requests/services';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { getPaidService } from '@/eservices/rules/paidService';
import { getTransactionRequestObject } from '@/eservices/rules/requestObject';
import { showToast } from '@/platform/messages/toast';
import { startAnew } from '@/services/payments/fakePayments';
import type { PaymentKind, Purchase } from '@/services/payments/paymentKind';
import { payOnce } from '@/services/payments/payOnce';
import { keepPayment } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';

jest.mock('@/platform/storage/files', () => ({}));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

beforeEach(() => {
  startAnew();
  jest.mocked(showToast).mockClear();
});

const { SEND_MONEY, RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;

type Ways = Pick<Purchase<unknown>, 'payee' | 'formerPayees' | 'isSingle'>;
type Paid = { kind: PaymentKind<never, never> } & Ways;

const byService =
  (eServiceType: string) =>
  (selectedLoadData: PaymentInProgress): Paid => {
    const service = services[eServiceType]!;
    return {
      kind: service.kind as never,
      ...service.payeeOf(getTransactionRequestObject({ selectedLoadData, eServiceType })),
    };
  };
const toSupplier = (purchase: PaymentInProgress): Paid => ({
  kind: supplierPaymentService(purchase).kind as never,
  ...supplierPayee(purchase, 300),
});

const remittance = (receiver_mobile_number: string, total = 1015): PaymentInProgress => ({
  selectedMerchant: {
    partner: { id: 3, long_name: 'Padala', short_name: 'P' },
    flow: SEND_MONEY.label,
    inputData: {
      receiver: { form_fields: [{ key: 'receiver_mobile_number', value: receiver_mobile_number } as never] },
    },
    processingFeeData: { amount: 1000, processingFee: 15, percentage: 1.5, smsFee: 0, total },
  },
});
const payout = (receiveCode: string): PaymentInProgress => ({
  selectedMerchant: {
    partner: { id: 3, long_name: 'Padala', short_name: 'P' },
    flow: RECEIVE_MONEY.label,
    receiveCode,
  },
});
const load = (inputNumber: string, discount = 0): PaymentInProgress => ({
  selectedMerchant: { key: 'huni' },
  inputNumber,
  sku_id: 7,
  amount: 50,
  promoInfo: { reward_type: 'DISCOUNT', discount } as never,
});
const cashIn = (toAccountId: string): PaymentInProgress => ({
  selectedMerchant: { wallet_id: '1' },
  toAccountId,
  amountInfo: { principalAmount: 500 },
});
const bill = (value: string): PaymentInProgress => ({
  selectedMerchant: {
    id: 4,
    billerAmount: 700,
    form_fields: { views: [{ key: 'account', value } as never, { key: 'is_late', type: 'checkbox' }] },
  },
});
const typedBill = (value: string): PaymentInProgress => ({
  selectedMerchant: { id: 4, billerAmount: Number(value), form_fields: { views: [{ key: 'amount', value } as never] } },
});
const code = (inputNumber: string): PaymentInProgress => ({
  selectedMerchant: { key: 'wifi' },
  sku: 'Day pass',
  inputNumber,
});
const creditBill = (billId: Numeric, ...transactionIds: string[]): PaymentInProgress => ({
  selectedMerchant: { billId, transactionIds },
  amountInfo: { totalAmount: 600 },
});
const supplier = (id: string, more: object = {}): PaymentInProgress => ({ selectedMerchant: { id, ...more } });
const cashLoan = (name: string): PaymentInProgress => ({
  serviceType: serviceTypes.CASH_LOAN,
  selectedMerchant: { name },
});

/**
 * Tries to make the payments, one after the other, while the services give no result. Returns how many payments were
 * sent.
 */
const sent = async (payments: readonly Paid[]) => {
  const requests = fakeBackEnd(({ name }) => (name === 'pay' ? undefined : { body: { data: {} } }));
  const callbacks = { onPaid: () => {}, onNotPaid: () => {}, onNotKnown: () => {} };
  for (const { kind, ...purchase } of payments) {
    const nobodyKnows = { ...kind, lookUp: () => Promise.reject(new Error('No connection')) };
    const request = () => ({ baseURL: envConfig.TELCO_API_BASE_URL, path: 'pay', data: {} });
    await payOnce(nobodyKnows, { ...purchase, amount: 1, request } as never, {
      caller: { callbacks },
      setPaying: () => {},
    });
  }
  return requests.filter(({ name }) => name === 'pay').length;
};

const { DB_TELCO, DB_WALLETS, DB_BILLERS, DB_DIGITAL, DB_FINANCE, DB_LEDRA } = eServiceTypes;
const scanToPay = { qrType: QRTypes.SCAN_TO_PAY };
const named = (qrString: string) => ({ qr_type: OutboundQrTypes.DYNAMIC, qrString });

/** In each row, the third purchase repeats the first one. Its amount may differ, because fees and promos change. */
test.each<[string, typeof toSupplier, ...purchases: [PaymentInProgress, PaymentInProgress, PaymentInProgress]]>([
  ['load', byService(DB_TELCO), load('9170000001', 5), load('9170000002', 5), load('9170000001')],
  ['cash-in', byService(DB_WALLETS), cashIn('0917'), cashIn('0918'), cashIn('0917')],
  ['bill', byService(DB_BILLERS), bill('A-1'), bill('A-2'), bill('A-1')],
  ['bill typed in another way', byService(DB_BILLERS), typedBill('500'), typedBill('600'), typedBill('500.00')],
  ['code', byService(DB_DIGITAL), code('9170000001'), code('9170000002'), code('9170000001')],
  ['remittance', byService(DB_FINANCE), remittance('917'), remittance('918'), remittance('917', 1016)],
  ['payout', byService(DB_FINANCE), payout('X-1'), payout('X-2'), payout('X-1')],
  ['bill of store credit', byService(DB_LEDRA), creditBill(1), creditBill(2), creditBill(1)],
  [
    'bill that grows',
    byService(DB_LEDRA),
    creditBill(-1, '7', '8'),
    creditBill(-1, '9'),
    creditBill(-1, '7', '8', '12'),
  ],
  [
    'bill that gets its number',
    byService(DB_LEDRA),
    creditBill('-1', '7', '8'),
    creditBill(-1, '9'),
    creditBill(31, '7', '8', '12'),
  ],
  ['bill without purchases', byService(DB_LEDRA), creditBill(-1), creditBill(31), creditBill('-1')],
  ['supplier', toSupplier, supplier('1'), supplier('2'), supplier('1')],
  ['supplier’s bill', toSupplier, supplier('1', named('a')), supplier('1', named('b')), supplier('1', named('a'))],
  ['scan to pay', toSupplier, supplier('1', scanToPay), supplier('2', scanToPay), supplier('1', scanToPay)],
  ['cash loan', toSupplier, cashLoan('Aling Nena'), cashLoan('Mang Jose'), cashLoan('Aling Nena')],
])('two customers are two payments, and the first one again sends nothing: %s', async (_, paid, first, next, again) => {
  expect(await sent([paid(first), paid(next)])).toBe(2);
  expect(await sent([paid(again)])).toBe(0);
});

test.each<[string, typeof toSupplier, PaymentInProgress, string]>([
  [
    'payout',
    byService(DB_FINANCE),
    payout('X-1'),
    'Natuloy ang payout. Ibigay sa customer ang ₱1,500.00 kung hindi pa.',
  ],
  ['load', byService(DB_TELCO), { ...load('9170000001'), sku: 'Load 50' }, 'Natuloy ang Load 50 para sa 0917 000 0001'],
  [
    'code',
    byService(DB_DIGITAL),
    { ...code('9170000001'), eService: DB_DIGITAL, inputNumber: '' },
    'Natuloy ang Day pass. Nasa history ang code o reference number para sa customer.',
  ],
  ['supplier', toSupplier, supplier('1'), 'Natuloy ang huli mong bayad sa supplier.'],
])('the app asks by itself until it can tell how a payment has ended: %s', async (_, paid, purchase, told) => {
  jest.useFakeTimers();
  let status = 'PENDING';
  // Each service has the status in another field.
  const found = () => ({ status, transaction_status: status, data: { app_status: status, txn_amount: '1500.00' } });
  const requests = fakeBackEnd(({ name }) => (name === 'pay' ? undefined : { body: { success: true, data: found() } }));
  const { kind, ...ways } = paid(purchase);
  const request = () => ({ baseURL: envConfig.TELCO_API_BASE_URL, path: 'pay', data: {} });
  const callbacks = { onPaid: jest.fn(), onNotPaid: jest.fn(), onNotKnown: jest.fn() };
  payOnce(kind, { ...ways, terms: typedSum, amount: 1500, details: getPaidService(purchase), request } as never, {
    caller: { callbacks },
    setPaying: () => {},
  });
  await jest.advanceTimersByTimeAsync(4 * 60_000);
  expect([callbacks.onNotKnown.mock.calls.length, jest.mocked(showToast).mock.calls]).toEqual([1, []]);

  status = 'SUCCESS';
  await jest.advanceTimersByTimeAsync(4 * 60_000);
  expect(jest.mocked(showToast).mock.calls).toEqual([[told, expect.anything()]]);
  expect(requests.filter(({ name }) => name === 'pay')).toHaveLength(1);
  jest.useRealTimers();
});

test.each([
  ['load', load('9170000001'), DB_TELCO, ['huni', '09170000001', 7, 50]],
  ['remittance', remittance('917'), DB_FINANCE, [3, SEND_MONEY.label, 1015]],
  ['bill', bill('A-1'), DB_BILLERS, [4, { account: 'A-1' }, 700]],
  ['bill', typedBill('500'), DB_BILLERS, [4, { amount: '500' }, 500]],
  ['creditBill', creditBill(-1, '7', '8'), DB_LEDRA, [-1, ['7', '8']]],
  ['creditBill', creditBill('31', '7', '8'), DB_LEDRA, ['31', 7]],
])(
  'an open payment from an earlier version of the app is not made again: %s',
  async (name, purchase, service, former) => {
    const payment = { reference: 'R', startedAt: Date.now(), payee: JSON.stringify(former) };
    keepPayment(name, payment);
    expect(await sent([byService(service)(purchase)])).toBe(0);
    // Even after a sign-out has deleted the payment's details, the app doesn't make the payment again.
    keyValueStore.set(storageKeys.UNSETTLED_PAYMENT_DETAILS, '{}');
    expect(await sent([byService(service)(purchase)])).toBe(0);
  },
);
