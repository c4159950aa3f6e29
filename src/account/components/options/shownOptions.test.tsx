import '@/app/store';
import { accountTexts as texts } from '@/account/accountTexts';
import { featureFlagKeys as flags } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { shownOptions } from './shownOptions';

const labels = (...keys: string[]) =>
  shownOptions(Object.fromEntries(keys.map((key) => [key, true]))).map(({ label }) => label);

test('an option shows only with its flag, and if the store has the thing that it is about', () => {
  const all = Object.values(flags);
  expect(labels()).toEqual([
    texts.AN_EMPLOYEE_IS_AT_MY_STORE,
    texts.CONFIRM_ZENTARO_EMPLOYEE,
    texts.I_WANT_TO_SEE_MY_TRANSACTIONS,
    texts.VIEW_ALL_HISTORY,
    texts.I_NEED_HELP_WITH_A_TRANSACTION,
    texts.REPORT_ISSUE_WITH_MY_WALLET,
    texts.REPORT_INAPPROPRIATE_BEHAVIOR,
    texts.REPORT_OTHER_ISSUE,
    texts.I_WANT_TO_GROW_MY_STORE,
    texts.JOIN_OUR_FB_GROUP,
    texts.I_WANT_TO_UPDATE_MY_STORE_DETAILS,
    texts.VIEW_ACCOUNT_DETAILS,
    texts.REQUEST_FOR_ACCOUNT_DELETION,
  ]);
  expect(labels(...all)).toContain(texts.CANCEL_MY_ORDER);
  expect(labels(...all)).not.toContain(texts.MY_LOYALTY_STATUS);
  keyValueStore.set(storageKeys.LOYALTY_STATUS, '{"earnedPoints":1}');
  expect(labels(...all)).toContain(texts.MY_LOYALTY_STATUS);
});

test('no two rows have the same name, and the last one of each section is known', () => {
  const rows = shownOptions(Object.fromEntries(Object.values(flags).map((key) => [key, true])));
  expect(new Set(rows.map(({ label }) => label)).size).toBe(rows.length);
  const isLast = (index: number) => rows[index + 1]?.kind !== 'option';
  expect(rows.every((row, index) => row.kind === 'heading' || row.isLastItem === isLast(index))).toBe(true);
});
