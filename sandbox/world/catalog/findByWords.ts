const wordsOf = (text = '') => text.toLowerCase().replaceAll('-', '').split(/\s+/).filter(Boolean);

/** True if `word` begins with the typed text. `errors` is the number of typing errors that the text may have. */
const isNearly = (typed: string, word: string, errors: number): boolean => {
  if (!typed || (typed[0] === word[0] && isNearly(typed.slice(1), word.slice(1), errors))) return true;
  if (!errors) return false;
  const isSwapped = typed[0] === word[1] && typed[1] === word[0];
  return (
    // The errors, in this order: a letter too many, a letter too few, a wrong letter, and two swapped letters.
    isNearly(typed.slice(1), word, errors - 1) ||
    isNearly(typed, word.slice(1), errors - 1) ||
    isNearly(typed.slice(1), word.slice(1), errors - 1) ||
    (isSwapped && isNearly(typed.slice(2), word.slice(2), errors - 1))
  );
};

/** How many typing errors a word may have. A short word may have none, because it would match too many other words. */
const errorsAllowed = ({ length }: string) => (length < 4 ? 0 : length < 8 ? 1 : 2);

/** Finds the items whose text has all the words. If there are none, typing errors are allowed. */
export const findByWords = <T>(items: readonly T[], textOf: (item: T) => string, keyword?: string) => {
  const texts = new Map(items.map((item) => [item, wordsOf(textOf(item))]));
  const vocabulary = [...new Set([...texts.values()].flat())];
  const found = (isLike: (asked: string, word: string) => boolean) => {
    const hits = wordsOf(keyword).map((asked) => new Set(vocabulary.filter((word) => isLike(asked, word))));
    return items.filter((item) => hits.every((words) => texts.get(item)?.some((word) => words.has(word))));
  };
  const exact = found((asked, word) => word.includes(asked));
  return exact.length ? exact : found((asked, word) => isNearly(asked, word, errorsAllowed(asked)));
};
