import { act, renderHook } from '@testing-library/react-native';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import '@/app/store';
import { useExpenses } from './useExpenses';

test.each([
  [{ expenses: [] }, 'loaded'],
  [{ current: '2027-01-05' }, 'loaded'],
  [{}, 'failed'],
  [null, 'failed'],
])('after the answer %j, the expenses are %s', async (response, status) => {
  fakeBackEnd(() => ({ body: { data: { response } } }));
  const { result } = renderHook(useExpenses);
  await act(whenNoRequestRuns);
  expect(result.current).toMatchObject({ rows: [], status });
});
