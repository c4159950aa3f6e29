import { CASH_LOAN_SERVICE_KEY } from '@/contract/credit';
import type { CreditService } from '@/contract/records/credit';
import { getCashLoanOffer, getRimboEntry } from './cashLoanOffer';

const line: CreditService = {
  type: 'SERVICE',
  type_id: 3,
  credit_service_key: CASH_LOAN_SERVICE_KEY,
  credit_service_option_id: 7,
  max_limit: '4000',
  available_limit: '3000',
  is_enabled: 1,
};
const configuration = { isEligible: true, max_amount: '5000' };
const details = { is_kyc_done: 1, max_credit_limit: '8000.00' };
const usual = { configuration, creditServices: [line], details, expectedBillingDates: [], hasUnpaidBills: false };
const overall = (daily_available_limit?: string): CreditService => ({ type: 'OVERALL', daily_available_limit });

test.each([
  ['what the line has left', {}, { limit: 3000, isBlocked: false, status: true }],
  ['what the service sends at most', { configuration: { ...configuration, max_amount: 500 } }, { limit: 500 }],
  ['what is left for today', { creditServices: [overall('120.5'), line] }, { limit: 120.5 }],
  ['nothing while bills are unpaid', { hasUnpaidBills: true }, { isBlocked: true }],
  ['nothing while credit is blocked', { details: { ...details, is_velora_blocked: 1 } }, { isBlocked: true }],
  [
    'a due date that names its option',
    {
      creditServices: [{ ...line, display_name: '7 araw' }],
      expectedBillingDates: [{ display_name: '7 araw', expected_billing_date: '2027-01-05' }],
    },
    { options: [{ expected_billing_date: '2027-01-05' }] },
  ],
  ['no loan without a line', { creditServices: [overall()] }, { status: false, limit: 0 }],
])('a cash loan offers %s', (_, change, offer) => {
  expect(getCashLoanOffer({ ...usual, ...change })).toMatchObject(offer);
});

test.each([
  [true, {}],
  [false, { details: { ...details, is_kyc_done: -1 } }],
  [false, { details: { ...details, is_velora_blocked: 2 } }],
  [false, { details: { ...details, max_credit_limit: '0' } }],
  [false, { configuration: { ...configuration, max_amount: 0 } }],
  [false, { creditServices: [{ ...line, is_enabled: 0 }] }],
] as const)('cash is offered beside the suppliers: %s for %j', (isShown, change) => {
  expect(getRimboEntry({ ...usual, ...change }).isShown).toBe(isShown);
});
