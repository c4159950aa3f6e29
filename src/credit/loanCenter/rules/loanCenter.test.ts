import type { LedraServiceTypes } from '@/contract/credit';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CreditService } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { formatDate } from '@/core/values/dates';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { themePalettes } from '@/ui/theme/editionThemes';
import { loanCenterLines } from './lines';
import { splitBills } from './myBills';

const due = (days: number) => formatDate(Date.now() + days * 86_400_000);

test('bills that are overdue or due within six days are separate from the later ones', () => {
  const bills = [9, 6, 7, 0, -2].map((days) => ({ id: days + 100, due_date: due(days), total_loan_amount: '10' }));
  const { billsSortedByDate } = arrangeBills(bills);
  const { due: now, upcoming, hasOverdue } = splitBills(billsSortedByDate, themePalettes.defaultDark);
  expect(now.map(({ id }) => id)).toEqual([98, 100, 106]);
  expect(upcoming.map(({ id }) => id)).toEqual([107, 109]);
  expect(hasOverdue).toBe(true);
  expect(splitBills(undefined, themePalettes.defaultDark)).toEqual({ due: [], upcoming: [], hasOverdue: false });
});

test('every line has a card: a cash loan has the limit of its own service, and a missing line has an offer', () => {
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, JSON.stringify({ is_kyc_done: 1 }));
  const line = (type: keyof typeof LedraServiceTypes, service_group_id: number, max_limit: string): CreditService => ({
    type,
    service_group_id,
    max_limit,
    available_limit: max_limit,
    is_enabled: 1,
  });
  const lines = [line('SERVICE', 1, '5'), line('SERVICE_GROUP', 1, '8000'), line('SERVICE', 3, '2000')];
  expect(loanCenterLines(lines).map(({ status, maxLimit }) => [status, maxLimit])).toEqual([
    ['ENABLED_NOT_ACTIVATED', 8000],
    ['NOT_ENABLED', 0],
    ['ENABLED_NOT_ACTIVATED', 2000],
    ['NOT_AVAILABLE', 0],
  ]);
});
