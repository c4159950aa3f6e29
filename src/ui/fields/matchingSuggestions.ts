export interface Suggestion {
  /** Despite its name, this is the text that the owner sees. A suggestion without this text can't be picked. */
  key?: string;
  label?: string;
  searchitemId?: string;
  [field: string]: unknown;
}

interface Search {
  query?: string;
  /** The name of a suggestion's property, such as "key". The typed text is compared with the value of this property. */
  filterkey: string;
  /** The start of a regular expression, such as "^" for suggestions that begin with the typed text. */
  regexRule?: string;
}

/** The suggestions that contain the typed text, in upper or lower case. Signs such as "*" have no special meaning. */
export const matchingSuggestions = <T extends Suggestion>(
  suggestions: readonly T[],
  { query, filterkey, regexRule = '' }: Search,
) => {
  if (!query) return suggestions;
  const pattern = new RegExp(regexRule + query.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'i');
  return suggestions.filter((suggestion) => pattern.test(String(suggestion[filterkey] ?? '')));
};
