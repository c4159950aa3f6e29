import { act, render, screen } from '@testing-library/react-native';
import { Timer } from './Timer';
import { handleTimerFormat } from './timerFormat';

jest.useFakeTimers();
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('counts down five minutes and reports the end once', () => {
  const whenTimeout = jest.fn();
  render(<Timer whenTimeout={whenTimeout} />);
  wait(2);
  expect(screen.getByText('04:59')).toBeTruthy();
  wait(298);
  expect(whenTimeout).not.toHaveBeenCalled();
  wait(100);
  expect(screen.getByText('00:00')).toBeTruthy();
  expect(whenTimeout).toHaveBeenCalledTimes(1);
});

test('goes on while the app sleeps', () => {
  const whenTimeout = jest.fn();
  render(<Timer whenTimeout={whenTimeout} />);
  jest.setSystemTime(Date.now() + 400_000);
  wait(1);
  expect(whenTimeout).toHaveBeenCalledTimes(1);
});

test('a removed timer reports nothing', () => {
  const whenTimeout = jest.fn();
  render(<Timer whenTimeout={whenTimeout} />).unmount();
  wait(400);
  expect(whenTimeout).not.toHaveBeenCalled();
});

test.each([
  [300, '05', '00'],
  [59, '00', '59'],
  [6000, '00', '00'],
])('%d seconds read %s:%s', (count, minutes, seconds) => {
  expect(handleTimerFormat(count)).toEqual({ minutes, seconds });
});
