import { endAngle, pointerPlan, segmentPalette, slicePath, turnPlan } from './wheel';

const theme = { brightSun: 'sun', flamingo: 'pink', thunderBird: 'red', persianGreen: 'green' };
const options = (count: number, meta?: string) => Array.from({ length: count }, (_, id) => ({ id: String(id), meta }));

test('the pointer stops inside the slice that has won, whatever the number of slices', () => {
  for (let count = 1; count <= 40; count++) {
    for (let prize = 0; prize < count; prize++) {
      const end = endAngle(prize, count);
      // The wheel turns clockwise, so the slices pass the pointer in reverse order.
      const slices = (((-end % 360) + 360) % 360) / (360 / count);
      expect([count, Math.round(slices) % count]).toEqual([count, prize]);
      expect(Math.abs(slices - Math.round(slices))).toBeLessThan(0.5);
      expect(end).toBeGreaterThan(5 * 360);
    }
  }
  expect([endAngle(0, 8), endAngle(2, 8)]).toEqual([2165, 2075]);
});

test.each([
  [4, ['sun', 'pink']],
  [5, ['sun', 'pink', 'red']],
  [6, ['sun', 'pink', 'red']],
  [7, ['red', 'sun', 'green', 'pink']],
])('%i slices take the colours %j in turn', (count, colors) => {
  expect(segmentPalette(options(count), theme)).toEqual(colors);
});

test("a wheel's own colours are used first, even if some slices have none", () => {
  const some = [...options(2), ...options(1, '{"wheel_segment_color":"#123456"}')];
  expect(segmentPalette(some, theme)).toEqual(['#123456']);
});

test('a turn begins and ends slowly, and the pointer ends upright', () => {
  const { times, values } = turnPlan(2000);
  expect([times[0], times.at(-1), values[0], values.at(-1)]).toEqual([0, 5000, 0, 2000]);
  expect(times.every((time, step) => !step || time > (times[step - 1] ?? 0))).toBe(true);
  expect(values.filter((value) => value < 200).length).toBeGreaterThan(30);
  expect(pointerPlan(2165, 8).values.at(-1)).toBe(0);
});

test('a wheel of one slice is nearly round', () => {
  expect(slicePath(1, 100)).toContain('A100 100 0 1 1');
});
