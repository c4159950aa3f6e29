import { isOlderVersion } from './isOlderVersion';

test.each([
  ['2.10.0', '2.9.5', false],
  ['2.9.5', '2.10.0', true],
  ['2.9.5', '2.9.5', false],
  ['2.9.5', '3.0', false],
  ['2.9.5', '3.0.0.1', false],
  ['3.0.0', '2.9.9', false],
])('%s is older than %s: %s', (installed, released, isOlder) => {
  expect(isOlderVersion(installed, released)).toBe(isOlder);
});
