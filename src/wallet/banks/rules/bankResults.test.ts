import { BANK_STATES } from '@/wallet/rules/bankStates';
import { screenAfterBank } from './bankResults';

const { LINKING_SUCCESS, LINKING_FAILURE, TOPUP_FALIURE, CANCELLED, UNLINK_FAILURE } = BANK_STATES;

test.each([
  ['a failed top-up', { type: TOPUP_FALIURE, fromTopUpOptions: true }, 'back', 'topUpMethods'],
  ['a link for a payment', { type: LINKING_SUCCESS, isPayment: true }, 'payment', 'bankList'],
  ['a failed link for a payment', { type: LINKING_FAILURE, isPayment: true }, 'payment', 'bankList'],
  ['a one-time payment', { type: CANCELLED, isOneTimeOption: true }, 'back', 'bankList'],
  ['another top-up that was cancelled', { type: CANCELLED }, 'bankList', 'bankList'],
  [
    'a link from the ways to top up',
    { type: LINKING_SUCCESS, fromTopUpOptions: true },
    'topUpMethodsInstead',
    'topUpMethodsInstead',
  ],
  ['a failed link from there', { type: LINKING_FAILURE, fromTopUpOptions: true }, 'bankList', 'bankList'],
  ['an account that stays linked', { type: UNLINK_FAILURE, isPayment: true }, 'bankList', 'bankList'],
])('where the two buttons lead after %s', (_, opener, primary, secondary) => {
  expect([screenAfterBank(opener, true), screenAfterBank(opener, false)]).toEqual([primary, secondary]);
});
