import { storageKeys } from '@/contract/names/storageKeys';
import { eServiceTypes } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { getTransactionRequestObject } from './requestObject';

beforeAll(() => {
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '77');
  keyValueStore.set(storageKeys.FMCG_STORE_ID, '8');
});

const { DB_TELCO, DB_WALLETS, DB_BILLERS, DB_LEDRA, DB_FINANCE } = eServiceTypes;
const reference = 'R-1';
const selectedPayment = { mode: 'tokara' };

test('the request for a load has the price less the discount, the number with its leading 0, and the coupon', () => {
  const selectedLoadData = {
    reference,
    selectedPayment: { mode: 'ledra' },
    selectedMerchant: { key: 'HUNI', is_mobile_number: true },
    selectedCreditOption: { credit_service_option_id: 4 },
    inputNumber: '9171234567',
    sku_id: 12,
    amountInfo: { principalAmount: 100, totalAmount: 90 },
    promoInfo: { couponCodes: ['LESS10'], sessionId: 'S', discount: 10, reward_type: 'DISCOUNT' },
  };
  const body = getTransactionRequestObject({
    selectedLoadData,
    eServiceType: DB_TELCO,
    isLedra: true,
    creditAmount: 90,
  });
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    order_id: reference,
    account_id: '77',
    store_id: '8',
    provider: 'HUNI',
    sku_id: 12,
    phone_number: '09171234567',
    amount: 90,
    payment_mode: 'VLORA',
    credit_amount: 90,
    credit_service_option_id: 4,
    coupon_code: 'LESS10',
    coupon_session_id: 'S',
  });
});

test.each([
  [
    'a load of an account',
    DB_TELCO,
    { selectedMerchant: { is_mobile_number: false }, inputNumber: 'AB1', toAccountId: 'AB1' },
    { phone_number: 'AB1' },
  ],
  [
    'a cash-in',
    DB_WALLETS,
    {
      selectedMerchant: { wallet_id: '2' },
      toAccountId: '9171234567',
      amountInfo: { principalAmount: 500 },
      promoInfo: { discount: 10, reward_type: 'DISCOUNT' },
    },
    { transaction_id: reference, wallet_id: '2', to_account_id: '9171234567', amount: 500, payment_mode: 'PMORA' },
  ],
  [
    'a cash-in for an e-wallet that asks for more',
    DB_WALLETS,
    {
      formField: [
        { key: 'to_account_id', type: 'phone', value: '9171234567' },
        { key: 'amount', type: 'number', value: '500' },
        { key: 'holder', type: 'text', value: 'Nena' },
      ],
    },
    { fields: { holder: 'Nena' } },
  ],
  [
    'a bill',
    DB_BILLERS,
    {
      selectedMerchant: {
        id: 3,
        billerAmount: 800,
        billerFee: 10,
        smsFee: 2,
        form_fields: { views: [{ key: 'referenceNumber', type: 'text', value: '123456' }] },
      },
      amountInfo: { principalAmount: 800, totalAmount: 812 },
    },
    { client_id: reference, amount: 800, pass_on_cost: 10, sms_fee: 2, fields: { referenceNumber: '123456' } },
  ],
  [
    'a bill of store credit',
    DB_LEDRA,
    { selectedMerchant: { billId: 5, transactionIds: [1, 2] }, amountInfo: { totalAmount: 350.5 } },
    { client_order_id: reference, bill_id: 5, credit_transaction_ids: [1, 2], amount: 350.5 },
  ],
  [
    'a remittance',
    DB_FINANCE,
    {
      selectedMerchant: {
        flow: 'Send',
        processingFeeData: { amount: 1, processingFee: 2, smsFee: 1, percentage: 3, total: 4 },
      },
    },
    { flow: 'Send', paymentMode: 'tokara' },
  ],
])('%s', (_, eServiceType, purchase, body) => {
  const selectedLoadData = { reference, selectedPayment, ...purchase };
  expect(getTransactionRequestObject({ selectedLoadData, eServiceType })).toMatchObject(body);
});
