import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { remittanceResult } from './remittanceResult';

jest.mock('@/platform/storage/files', () => ({}));

const { SEND_MONEY, RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;
const inputData = {
  transfer: { form_fields: [{ key: 'amount', value: '1500', type: 'number', group_key: 'transfer' }] },
};

test.each([
  ['money that was sent', SEND_MONEY, { status: 'SUCCESSFUL', amount: 1500 }, true, undefined],
  ['a payout', RECEIVE_MONEY, { status: 'SUCCESSFUL' }, true, 1500],
  ['one that went through before', RECEIVE_MONEY, { status: 'SUCCESSFUL', isEarlier: true, amount: 800 }, true, 800],
  ['one whose end nobody knows', RECEIVE_MONEY, { status: 'PROCESSING', amount: 1500 }, undefined, undefined],
  ['one that was refused', RECEIVE_MONEY, { status: 'FAILURE' }, undefined, undefined],
])('cash is handed over for nothing but a payout that was made: %s', (_, { label }, outcome, isSuccessful, cash) => {
  const result = remittanceResult(outcome, { selectedMerchant: { flow: label, inputData } });
  expect([result.isSuccessful, result.amount]).toEqual([isSuccessful, cash]);
});
