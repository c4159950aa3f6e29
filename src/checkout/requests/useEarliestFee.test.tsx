import { act, renderHook } from '@testing-library/react-native';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dateFormats } from '@/core/values/dateFormats';
import { dateAddDays, formatDate } from '@/core/values/dates';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { forgetSharedAnswers } from '@/services/requests/runOperation';
import { useEarliestFee } from './useEarliestFee';

const inDays = (daysToAdd: number) => dateAddDays({ startdate: new Date(), daysToAdd });
const listed = (days: number, with_existing_order: boolean) => ({
  date: formatDate(inDays(days), dateFormats.MMMDYYYY),
  status: 'AVAILABLE',
  with_existing_order,
});

beforeEach(forgetSharedAnswers);

test.each([
  ['has its fee', 1, [listed(1, false)], 49],
  ['has no fee if another order comes on that day', 1, [listed(1, true)], 0],
  ['has no fee if only the app offers that day', 1, [listed(2, false)], 0],
  ['keeps its fee if the supplier sends no days', 1, null, 49],
  ['has no fee if it is later than tomorrow', 2, [listed(1, false)], 0],
])('the earliest day %s', async (_, days, response, fee) => {
  keyValueStore.set(storageKeys.DELIVERY_PRIORITY_FEE, 49);
  keyValueStore.set(featureFlagKeys.IS_PRIORITY_FEE_ENABLED, true);
  fakeBackEnd(() => ({ body: { data: { response } } }));
  const supplier = { id: '1', earliest_delivery_day: formatDate(inDays(days)) };
  const { result } = renderHook(() => useEarliestFee(supplier));
  await act(whenNoRequestRuns);
  expect(result.current).toBe(fee);
});
