import { act, renderHook } from '@testing-library/react-native';
import { sessionOperations } from '@/core/session';
import { sharedContext, useShared } from './sharedContext';

test('a component redraws for its own part only, and the next account starts afresh', () => {
  const context = sharedContext({ merchants: 0, isLoading: false });
  let draws = 0;
  const { result } = renderHook(() => {
    draws++;
    return useShared(context, ({ merchants }) => merchants);
  });
  act(() => context.update({ isLoading: true }));
  expect(draws).toBe(1);
  act(() => context.update({ merchants: 3 }));
  expect([result.current, context.get()]).toEqual([3, { merchants: 3, isLoading: true }]);
  act(() => sessionOperations.signOut());
  expect([result.current, draws]).toEqual([0, 3]);
});
