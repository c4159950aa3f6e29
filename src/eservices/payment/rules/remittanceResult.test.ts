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
  ['a payout made before', RECEIVE_MONEY, { status: 'SUCCESSFUL', isEarlier: true, amount: 800 }, true, 800],
  ['a payout with an unknown result', RECEIVE_MONEY, { status: 'PROCESSING', amount: 1500 }, undefined, undefined],
  ['a refused payout', RECEIVE_MONEY, { status: 'FAILURE' }, undefined, undefined],
])('cash is handed over only for a payout that went through: %s', (_, { label }, outcome, isSuccessful, cash) => {
  const result = remittanceResult(outcome, { selectedMerchant: { flow: label, inputData } });
  expect([result.isSuccessful, result.amount]).toEqual([isSuccessful, cash]);
});

test.each([
  ['the partner’s answer has it', { code: 'R-7' }, false],
  ['the answer was lost', {}, true],
  ['the answer to an earlier one was lost', { isEarlier: true }, true],
])('a sender gets the reference number from the result, or else from the history: %s', (_, told, isInHistory) => {
  const outcome = { status: 'SUCCESSFUL', ...told };
  const { message = '' } = remittanceResult(outcome, { selectedMerchant: { flow: SEND_MONEY.label } });
  expect(message.includes('history')).toBe(isInHistory);
});

test('after a payout for the code alone, the owner finds the amount in the history', () => {
  const { message } = remittanceResult({ status: 'SUCCESSFUL' }, { selectedMerchant: { flow: RECEIVE_MONEY.label } });
  expect(message).toContain('history');
});

test.each([
  ['money that was sent', SEND_MONEY, ''],
  ['a payout', RECEIVE_MONEY, '\nHuwag munang magbigay ng pera. Sasabihin namin kapag natuloy na ito.'],
])('if nobody knows whether a refusal has ended it, the owner reads the reason: %s', (_, { label }, more) => {
  const outcome = { status: 'PROCESSING', message: 'Sarado ang partner.' };
  expect(remittanceResult(outcome, { selectedMerchant: { flow: label } })).toMatchObject({
    errorTitle: 'Hindi pa sigurado',
    errorMessage: `Sarado ang partner.${more}`,
  });
});
