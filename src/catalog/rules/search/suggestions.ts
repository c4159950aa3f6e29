import { texts } from '@/catalog/texts';
import type { Flag, JsonText } from '@/contract/records/values';
import { parseJSONObjectString } from '@/core/values/json';

export const searchRowTypes = { HEADER: 'header' } as const;
export const searchBy = { BRAND: 'brand', PRODUCT: 'product', CATEGORY: 'category' } as const;

const header = (label: string) => ({ type: searchRowTypes.HEADER, label });
type Header = ReturnType<typeof header>;
/** @public */
export const recentSearchHeader = header(texts.RECENT_SEARCHES);
export const brandsHeader = header(texts.BRANDS);
/** @public */
export const categoriesHeader = header(texts.CATEGORIES);
/** @public */
export const keywordsHeader = header(texts.PRODUCTS);

/** A brand that the server suggests for the typed text. */
export interface BrandSuggestion {
  id?: string;
  name?: string;
  is_sponsored?: boolean | Flag;
  /** The label of a brand that pays to be suggested. */
  sponsored_text?: string;
  meta?: JsonText | null;
}

/** The row that searches for the typed text itself. */
export const getPseudoProduct = (text: string) =>
  text
    ? [
        {
          search_by: searchBy.PRODUCT,
          id: 'search text',
          search_key: `Search for "${text}"`,
          name: text,
          isSearchForProducts: true,
        },
      ]
    : [];

/** Earlier searches under their title. @public */
export const getProcessedRecentSearch = <S extends object>(searches: readonly S[]): (Header | S)[] =>
  searches.length ? [recentSearchHeader, ...searches] : [];

/** A heading with the suggested brands below it. Sponsored brands come before the others. */
export const getValidSuggestions = <S extends BrandSuggestion>(suggestions: readonly S[] = []) => {
  const brands = suggestions
    .filter(({ id, name }) => id && name)
    .map((suggestion) => ({ ...suggestion, search_by: searchBy.BRAND }));
  const sponsored = brands.filter(({ is_sponsored }) => is_sponsored);
  return brands.length ? [brandsHeader, ...sponsored, ...brands.filter(({ is_sponsored }) => !is_sponsored)] : [];
};

/** Reads `meta` of each suggested brand. `meta` is a JSON text about the brand's advertisement. */
export const processSearchSuggestions = <S extends BrandSuggestion>(suggestions: readonly S[] = []) =>
  suggestions.map((suggestion) => {
    const { id = '', name = '', ...others } = parseJSONObjectString<{ id: string; name: string }>(suggestion.meta);
    return { ...suggestion, ...others, sponsored_search_id: String(id), sponsored_search_slug: name };
  });
