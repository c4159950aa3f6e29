import { act, renderHook } from '@testing-library/react-native';
import { usePending } from './usePending';

test('when the owner leaves a wait, it ends, and the next one can begin', async () => {
  const { result } = renderHook(usePending);
  const never = jest.fn(() => new Promise(() => {}));
  for (const times of [1, 2]) {
    let waiting: Promise<void> | undefined;
    act(() => {
      waiting = result.current.waitFor('Loading', never);
    });
    act(() => result.current.leave());
    await act(() => waiting!);
    expect(never).toHaveBeenCalledTimes(times);
  }
});
