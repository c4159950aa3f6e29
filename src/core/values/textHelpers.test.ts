import {
  arrayToString,
  capitalizeFirstLetter,
  convertToPascalCase,
  getTextIndices,
  oxfordJoin,
  reverseFlatMap,
  searchTextRegex,
  sortAlphabetcically,
  titleCase,
  uuidRegex,
} from './textHelpers';

test('lists read as they are spoken', () => {
  const join = (...items: string[]) => oxfordJoin(items);
  expect([join(), join('a'), join('a', 'b'), join('a', 'b', 'c')]).toEqual(['None', 'a', 'a and b', 'a, b, and c']);
});

test('words are written with their capitals', () => {
  expect(['a', 'pENDING review', '', null].map(capitalizeFirstLetter)).toEqual(['', 'Pending review', '', '']);
  expect([titleCase('QUEZON  city'), convertToPascalCase('View all: top items')]).toEqual([
    'Quezon  City',
    'ViewAllTopItems',
  ]);
});

test('the text between two marks is bold', () => {
  expect(reverseFlatMap(getTextIndices('a *b* c *d*', '*'))).toEqual([
    [2, 4],
    [8, 10],
  ]);
  expect([getTextIndices('aaa', 'aa'), getTextIndices('abc', ''), getTextIndices('', '')]).toEqual([
    [0, 1],
    [0, 1, 2],
    [],
  ]);
  expect(reverseFlatMap([1, 2, 3])).toEqual([[1, 2], [3]]);
});

test('a search text keeps accents and signs, not line breaks', () => {
  expect("Café & 's 3 in 1!\t\nok🙂".replace(searchTextRegex, '')).toBe("Café & 's 3 in 1!ok");
});

test('records sort by a field, in place', () => {
  const list = [{ name: 'b' }, { name: 'B' }, { name: 'a' }];
  expect(sortAlphabetcically(list, 'name')).toBe(list);
  expect(list.map(({ name }) => name)).toEqual(['B', 'a', 'b']);
  expect(arrayToString(['a,b', 1])).toBe('ab1');
  expect(uuidRegex.test('6F9619FF-8B86-4011-B42D-00C04FC964FF')).toBe(true);
});
