import { judgeNewLimit } from './newLimit';

test.each([
  ['5000', false],
  ['5500', true],
  ['5700', false],
  ['999500', true],
  ['1000000', false],
  ['', false],
])('a store with a limit of 5,000 may ask for %s: %s', (typed, isAllowed) => {
  expect(judgeNewLimit(typed, { max_limit: '5000.00' }).isAllowed).toBe(isAllowed);
});
