import { matchingSuggestions } from './matchingSuggestions';

const customers = [{ key: '+63 (917) Nena' }, { key: 'Mang Nena' }, { key: 'a.b' }, {}];

test.each([
  [undefined, undefined, 4],
  ['nena', undefined, 2],
  ['nena', '^Mang ', 1],
  ['+63 (', undefined, 1],
  ['.', undefined, 1],
  ['[', undefined, 0],
])('"%s" after %s leaves %d', (query, regexRule, count) =>
  expect(matchingSuggestions(customers, { query, regexRule, filterkey: 'key' })).toHaveLength(count),
);
