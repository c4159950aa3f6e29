import { type SearchEntry, startSearch } from './startSearch';
import { getPseudoProduct } from './suggestions';

const [words] = getPseudoProduct('milk');
const noAd = { sponsored_search_id: '', sponsored_search_slug: '' };

test.each<[string, SearchEntry, string, string, object, object]>([
  [
    'typed words',
    {},
    ' milk ',
    'milk',
    { key: 'by_keyword', value: 'milk' },
    { search_ids: 'milk', search_by: 'product' },
  ],
  [
    'the row for typed words',
    { ...words },
    'milky',
    'milk',
    { key: 'by_keyword', value: 'milk' },
    { search_ids: 'search text', search_by: 'product' },
  ],
  [
    'earlier words',
    { search_key: 'milk', search_ids: 'search text', search_by: 'product' },
    '',
    'milk',
    { key: 'by_keyword', value: 'milk' },
    { search_ids: 'search text', search_by: 'product' },
  ],
  [
    'a brand that pays for it',
    { id: 'b7', name: 'Gatasa', search_by: 'brand', sponsored_search_id: 'ad', sponsored_search_slug: 'slug' },
    'gat',
    'Gatasa',
    {
      key: 'by_brand',
      value: 'b7',
      sponsoredSearchParams: { sponsored_search_id: 'ad', sponsored_search_slug: 'slug' },
    },
    { search_ids: 'b7', search_by: 'brand' },
  ],
  [
    'an earlier brand',
    { search_key: 'Gatasa', search_ids: 'b7', search_by: 'brand' },
    '',
    'Gatasa',
    { key: 'by_brand', value: 'b7', sponsoredSearchParams: noAd },
    { search_ids: 'b7', search_by: 'brand' },
  ],
])('%s', (_, entry, typed, label, wanted, recent) => {
  expect(startSearch(entry, typed)).toEqual({ label, wanted, recent: { search_key: label, ...recent } });
});

test('a text with only spaces starts no search', () => expect(startSearch({}, '  ')).toBeUndefined());
