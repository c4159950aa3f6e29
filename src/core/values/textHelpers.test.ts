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
  withoutSize,
  withSize,
  withWholeSizes,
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

test.each([
  ['Softener', '60 g', 'Softener 60 g', 'Softener'],
  ['Softener 60g', '60 g', 'Softener 60g', 'Softener'],
  ['Sardines 155 grams', '155g', 'Sardines 155 grams', 'Sardines'],
  ['Sauce (12 oz.)', '12 oz.', 'Sauce (12 oz.)', 'Sauce'],
  ['Milk 33g Original', '33 g', 'Milk 33g Original', 'Milk 33g Original'],
  ['Coffee 3 in 1', '1 kg', 'Coffee 3 in 1 1 kg', 'Coffee 3 in 1'],
  ['Noodles 24x55g', '24 x 55 g', 'Noodles 24x55g', 'Noodles'],
  ['Noodles 55g', '24 x 55 g', 'Noodles 55g 24 x 55 g', 'Noodles 55g'],
  ["Men's Shorts", 'S', "Men's Shorts S", "Men's Shorts"],
  ['Rice ½ kg', '½ kg', 'Rice ½ kg', 'Rice'],
  ['Papaya ½', '½', 'Papaya ½', 'Papaya'],
  ['60 g', '60 g', '60 g', '60 g'],
  ['Bundle', undefined, 'Bundle', 'Bundle'],
])('the name "%s" gets the size %s once, or loses it', (name, size, whole, bare) => {
  expect([withSize(name, size), withoutSize(name, size)]).toEqual([whole, bare]);
});

test.each(['55', '1/2', '½'])('%s and its unit stay on one line', (number) => {
  expect(withWholeSizes(`Rice ${number} kg bag`)).toBe(`Rice ${number}\u00a0kg bag`);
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
