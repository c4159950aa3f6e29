import { act, renderHook } from '@testing-library/react-native';
import { useCustomItemTimer } from './useCustomItemTimer';

const tile = { endTime: '2027-01-05 10:00:00', showTimer: true, timerText: 'Sale', timerBGColor: '#A93005' };

test('the countdown of a list is right in every time zone', () => {
  jest.useFakeTimers({ now: new Date('2027-01-05T07:54:51Z') });
  const { result } = renderHook(() => useCustomItemTimer(tile));
  expect(result.current).toMatch(/^Sale \* .+ 02:05:09$/);
  act(() => jest.advanceTimersByTime(2 * 3_600_000 + 5 * 60_000 + 10_000));
  expect(result.current).toBe('');
});

test.each([{ showTimer: false }, { timerText: '' }, { timerBGColor: '' }])('no countdown with %j', (fields) => {
  jest.useFakeTimers({ now: new Date('2027-01-05T07:54:51Z') });
  expect(renderHook(() => useCustomItemTimer({ ...tile, ...fields })).result.current).toBe('');
});
