export interface Suggestion {
  /** The text shown; a suggestion without one can't be picked. */
  key?: string;
  label?: string;
  searchitemId?: string;
  [field: string]: unknown;
}

interface Search {
  query?: string;
  /** The field that is compared with what was typed. */
  filterkey: string;
  /** The start of a regular expression, as "^" for texts that begin with what was typed. */
  regexRule?: string;
}

/** The suggestions that hold the typed text, signs and all, in whatever case. */
export const matchingSuggestions = <T extends Suggestion>(
  suggestions: readonly T[],
  { query, filterkey, regexRule = '' }: Search,
) => {
  if (!query) return suggestions;
  const pattern = new RegExp(regexRule + query.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'i');
  return suggestions.filter((suggestion) => pattern.test(String(suggestion[filterkey] ?? '')));
};
