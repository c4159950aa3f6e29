import { isPastCutOffTime } from './isPastCutOffTime';

afterEach(() => jest.useRealTimers());

test.each([
  ['16:00', false],
  ['15:59', true],
  ['9:30', true],
  ['', false],
  [undefined, false],
])('at 16:00 a cut-off at %s is past: %s', (cutOff, isPast) => {
  jest.useFakeTimers({ now: new Date(2027, 0, 5, 16, 0, 40) });
  expect(isPastCutOffTime(cutOff)).toBe(isPast);
});
