import { LedraServiceTypes } from '@/contract/credit';
import type { CreditService, StoreCreditDetails } from '@/contract/records/credit';
import type { Flag } from '@/contract/records/values';
import { creditCards } from './creditCards';

const checked: StoreCreditDetails = { is_kyc_done: 1, max_credit_limit: '8000', is_velora_blocked: 0 };
const line = (type_id: number, available_limit = '600', is_enabled: Flag = 1): CreditService => ({
  type: LedraServiceTypes.SERVICE_GROUP,
  type_id,
  available_limit,
  is_enabled,
  max_limit: '1000',
});
const both = [line(1), line(2)];
const locked = { isLocked: true, canPay: false, isLedraVisible: false };

test.each([
  ['no record', {}, both, locked],
  ['identity not checked', { ...checked, is_kyc_done: 0 }, both, locked],
  ['no limit', { ...checked, max_credit_limit: '0' }, both, locked],
  ['no line', checked, [], locked],
  ['lines that are off', checked, [line(1, '600', 0), line(2, '600', 0)], locked],
  ['blocked for good, but with lines', { ...checked, is_kyc_done: -1 }, both, { canPay: true }],
  ['stock alone', checked, [line(1)], { hasVudarur: true, hasDuridu: false, canPay: true }],
  ['nothing left', checked, [line(1, '0'), line(2, '0')], { canPay: true, isLedraVisible: false }],
  [
    'blocked for now',
    { ...checked, is_velora_blocked: 1 },
    both,
    { hasVudarur: true, hasDuridu: true, isLocked: false, isLockedTemporarily: true, canPay: false },
  ],
])('a store with %s', (_, details, lines, expected) => {
  expect(creditCards(details, lines)).toMatchObject(expected);
});
