import { act, render, screen } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dateFormats } from '@/core/values/dateFormats';
import { formatUtcDate } from '@/core/values/dates';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import '@/app/store';
import { FutureExpenseModal } from './FutureExpenseModal';

test.each([
  [0, true],
  [1, false],
])('an expense that is planned in %i days is due: %s', async (days, isDue) => {
  keyValueStore.deleteItem(storageKeys.LAST_CASH_MANAGER_FUTURE_EXPENSE_DATE_CHECKED);
  const current = formatUtcDate(new Date(Date.now() + days * 86_400_000), dateFormats.yyyyMmDd);
  const expenses = [{ id: '1', amount: '45', category: 'Bills' }];
  fakeBackEnd(() => ({ body: { data: { response: { expenses, current, next: null } } } }));
  const onClose = jest.fn();
  render(<FutureExpenseModal screenName="" onClose={onClose} />);
  await act(whenNoRequestRuns);
  expect(screen.queryByText('Bills') !== null).toBe(isDue);
  expect(onClose).toHaveBeenCalledTimes(isDue ? 0 : 1);
});
