import { nextTourStep, tourMarks } from './tourStep';

const [ordered, statuses, summary, cancel, help] = tourMarks;

test.each<[string, string[], boolean, string | undefined]>([
  ['before the first order', [], true, undefined],
  ['after it', [ordered], true, statuses],
  ['after the statuses', [ordered, statuses], true, summary],
  ['an order that can be cancelled', [ordered, statuses, summary], true, cancel],
  ['one that can not', [ordered, statuses, summary], false, help],
  ['at the end', [ordered, statuses, summary, cancel, help], true, undefined],
])('%s', (_, done, canBeCancelled, step) => {
  const marks = tourMarks.map((key) => [key, done.includes(key) ? 'true' : ''] as const);
  expect(nextTourStep(marks, canBeCancelled)).toBe(step);
});
