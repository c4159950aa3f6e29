import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-06-12T10:00:00.400Z') }));
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('shows each second once and reports the end once', () => {
  const onEnd = jest.fn();
  const seen: number[] = [];
  renderHook(() => seen.push(useCountdown('2025-06-12 10:00:03', onEnd)));
  for (let second = 0; second < 5; second++) pass(1);
  expect(seen).toEqual([3, 2, 1, 0]);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('shows the right time after the app was in the background, and follows a new end', () => {
  const onEnd = jest.fn();
  const { result, rerender } = renderHook((end: string) => useCountdown(end, onEnd), {
    initialProps: '2025-06-12T10:01:00Z',
  });
  jest.setSystemTime(new Date('2025-06-12T11:00:00Z'));
  pass(1);
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 1]);
  rerender('2025-06-12T11:01:01Z');
  expect(result.current).toBe(60);
});

test.each([undefined, '', 'soon', '2025-06-12 09:00:00'])('an end at %p counts as over and is not reported', (end) => {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useCountdown(end, onEnd));
  pass(5);
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 0]);
});
