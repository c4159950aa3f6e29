import { markRuns } from './markRuns';

test.each([
  ['Pay *before Friday noon* and save', 'Pay [before Friday noon ]and save'],
  ['*Earn on every order*', '[Earn on every order]'],
  ['*One* or *two  at* once', '[One ]or [two  at ]once'],
  ['load now, *get load bonus* now', 'load now, [get load bonus ]now'],
  ['only *one mark', 'only [one ]mark'],
  ['  no   marks ', '  no   marks '],
])('%s', (copy, expected) =>
  expect(
    markRuns(copy)
      .map(({ text, isMarked }) => (isMarked ? `[${text}]` : text))
      .join(''),
  ).toBe(expected),
);
