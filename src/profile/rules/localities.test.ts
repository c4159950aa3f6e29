import { checkIsAreaServiceable, type LocalityEntry, normalizeLocalities } from './localities';

const place = { province: 'Bulacan', city: 'Marilao' };
const entry = (id: string, is_serviceable: unknown, more = {}) =>
  ({ ...place, id, barangay_value: `B${id}`, is_serviceable, ...more }) as LocalityEntry;

test('localities become a tree, and a locality that comes again updates its entry', () => {
  const first = normalizeLocalities([entry('1', '0', { note: 'kept' }), entry('2', '1')]);
  const second = normalizeLocalities([entry('1', '1'), entry('3', '1')], first);
  const ids = (tree: typeof first) => tree.Bulacan?.cities.Marilao?.barangays.map(({ id }) => id);
  expect([ids(first), ids(second)]).toEqual([
    ['1', '2'],
    ['1', '2', '3'],
  ]);
  expect(second.Bulacan?.cities.Marilao?.barangays[0]).toMatchObject({ is_serviceable: '1', note: 'kept' });
  expect(first.Bulacan?.cities.Marilao?.barangays[0]).toMatchObject({ is_serviceable: '0' });
  const copy = normalizeLocalities([], first);
  expect(copy).toEqual(first);
  expect(copy).not.toBe(first);
});

test.each([
  ['1', 'Marilao', true],
  ['0', 'Marilao', false],
  [1, 'Marilao', false],
  ['1', 'marilao', false],
])('a barangay marked %j in %s is served: %s', (mark, city, isServed) => {
  expect(checkIsAreaServiceable('Bulacan', city, 'B1', normalizeLocalities([entry('1', mark)]))).toBe(isServed);
});
