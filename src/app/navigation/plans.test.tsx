import { tabs } from '@/app/routes';
import { routeTable, screens, stacks } from './plans';

test('every route shows a screen, a stack or leads on', () => {
  const shown = new Set(['App', ...Object.keys(stacks), ...Object.keys(screens), ...Object.values(tabs)]);
  const targets = Object.values<Readonly<Record<string, string>>>(routeTable).flatMap((routes) =>
    Object.values(routes),
  );
  expect(targets.length).toBeGreaterThan(200);
  expect(targets.filter((target) => !shown.has(target))).toEqual([]);
});
