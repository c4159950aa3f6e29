import { act, renderHook } from '@testing-library/react-native';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useNoteDraft } from './useNoteDraft';

test('a note is sent again under the same id if its answer was lost', async () => {
  sessionOperations.signIn('token');
  const requests = fakeBackEnd(() => undefined);
  const { result } = renderHook(() => useNoteDraft('1', () => {}));
  act(() => result.current.setText('Owes 3 eggs'));
  for (const _ of ['first', 'second']) await act(() => result.current.save());
  const [first, second] = requests.map(({ body }) => JSON.parse(String(body)).variables);
  expect(first).toMatchObject({ text: 'Owes 3 eggs' });
  expect(second).toEqual(first);
});
