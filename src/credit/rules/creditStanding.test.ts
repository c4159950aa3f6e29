import { storageKeys } from '@/contract/names/storageKeys';
import type { CreditService, StoreCreditDetails } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { getLedraAmounts } from './creditLines';
import { checkIsActiveCreditLine, checkIsLedraAvailable, getLedraDataPerStoreMerchant } from './creditStanding';
import { getDailyLimitLabel } from './dailyLimitLabel';

const line = (type_id: number, is_enabled: 0 | 1, available_limit = '900.50', key = 'fmcg'): CreditService => ({
  type: 'SERVICE_GROUP',
  credit_service_key: key,
  max_limit: '1000',
  type_id,
  is_enabled,
  available_limit,
});
const stock = line(1, 1);
const overall = { type: 'OVERALL', available_limit: '1200', daily_available_limit: '300' };

test.each([
  ['two lines for stock', [overall, stock, line(1, 1, '1')], [900.5, 0, 300, 1200]],
  ['services switched off', [stock, line(2, 0)], [900.5, 0, null, 0]],
  ['none switched on', [line(1, 0)], [-1, -1, null, 0]],
  ['a limit of another kind', [{ ...stock, type: 'SERVICE' }], [-1, -1, null, 0]],
])('amounts of %s', (_, creditServices, amounts) => {
  const { vudarurLimit, duriduLimit, dailyLimit, overallLimit } = getLedraAmounts(creditServices);
  expect([vudarurLimit, duriduLimit, dailyLimit, overallLimit]).toEqual(amounts);
});

const good = { is_kyc_done: 1, max_credit_limit: '5000', account_category_id: 1, allow_cli_inc_request: 'true' };
test.each<[string, StoreCreditDetails | '', CreditService[], boolean, boolean]>([
  ['a good standing', good, [stock], true, true],
  ['a store without credit', '', [stock], false, false],
  ['identity not checked', { ...good, is_kyc_done: 0 }, [stock], false, false],
  ['credit that is closed for good', { ...good, is_kyc_done: -1 }, [stock], true, true],
  ['no limit', { ...good, max_credit_limit: '0' }, [stock], false, false],
  ['no line', good, [line(1, 0)], false, true],
  ['a category by its text', { ...good, account_category_id: '1' as never }, [stock], true, false],
])('with %s', (_, details, creditServices, isLedraEnabled, mayAskForMore) => {
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, details && JSON.stringify(details));
  expect(checkIsLedraAvailable({ creditServices })).toMatchObject({ isLedraEnabled });
  expect(checkIsActiveCreditLine()).toBe(mayAskForMore);
  const merchant = { credit_service_key: 'fmcg' };
  expect(getLedraDataPerStoreMerchant({ creditServices, merchant }).isLedraActivated).toBe(isLedraEnabled);
  expect(getLedraDataPerStoreMerchant({ creditServices }).isLedraActivated).toBe(false);
});

test.each([
  [1234.5, 10_000, 'Limit ngayong araw: ₱1,234.50'],
  [500, 10_000, 'Limit ngayong araw: ₱500'],
  [0, 10_000, 'Naabot mo na ang limit ngayong araw'],
  [500, 0, ''],
  [null, 10_000, ''],
])('%s left today of %s', (dailyLimit, overallLimit, label) => {
  expect(getDailyLimitLabel({ dailyLimit, overallLimit })).toEqual({ label, isVisible: label !== '' });
});
