import { addRecentSearches, insertSearchKeyword, recentSearchSlice } from './recentSearchSlice';

const search = (search_key: string) => ({ search_key });
const stored = [...'abcdefghijkl'].map(search);

test.each([
  ['a new search stands first and the oldest go', 'new', 'new a b c d e f g h i'],
  ['a repeated one moves to the front in its new spelling', 'D', 'D a b c e f g h i'],
  ['a repeated one from the end of the list is there only once', 'j', 'j a b c d e f g h i'],
])('%s', (_, keyword, keys) => {
  const { recentSearches } = recentSearchSlice.reducer(
    { recentSearches: stored },
    insertSearchKeyword(search(keyword)),
  );
  expect(recentSearches.map(({ search_key }) => search_key).join(' ')).toBe(keys);
});

test('the searches can only be replaced by a list', () => {
  expect(recentSearchSlice.reducer({ recentSearches: stored }, addRecentSearches({ a: 1 })).recentSearches).toBe(
    stored,
  );
  expect(recentSearchSlice.reducer({ recentSearches: stored }, addRecentSearches([])).recentSearches).toEqual([]);
});
