import { act, renderHook } from '@testing-library/react-native';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useGetOrdersQuery } from './useGetOrdersQuery';

test('an empty page of orders is the last one, even if the service names a next page', async () => {
  sessionOperations.signIn('token');
  fakeBackEnd(() => ({ body: { data: { response: { collection: [], cursor: 'same' } } } }));
  const { result } = renderHook(useGetOrdersQuery);
  await act(whenNoRequestRuns);
  expect([result.current.status, result.current.loadMore]).toEqual(['loaded', undefined]);
});
