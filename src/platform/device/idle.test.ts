import { fetchInTurn } from './idle';

jest.useFakeTimers();

test('parts that are slow to come hold up the next one for a moment each, and never begin together', async () => {
  const begun: number[] = [];
  for (const part of [1, 2, 3, 4]) {
    fetchInTurn(() => {
      begun.push(part);
      return new Promise(() => {});
    });
  }
  await jest.advanceTimersByTimeAsync(300);
  expect(begun).toEqual([1, 2]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(begun).toEqual([1, 2, 3, 4]);
});
