export const uuidRegex = /^[0-9a-f]{8}-[0-9a-f]{4}-[1-5][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i;

/** The characters that a search text can't have. "!-á" allows all characters from "!" to "á". @public */
export const searchTextRegex = /[^a-zA-Z0-9s'&!-áàâäãåçéèêëíìîïñóòôöõúùûüýÿæœÁÀÂÄÃÅÇÉÈÊËÍÌÎÏÑÓÒÔÖÕÚÙÛÜÝŸÆŒ ]+/g;

/** "home and TV" -> "Home and TV" */
export const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "pending REVIEW" -> "Pending review"; a single letter gives nothing. */
export const capitalizeFirstLetter = (text?: string | null) =>
  text && text.length > 1 ? withCapital(text.toLowerCase()) : '';

export const titleCase = (text: string) => text.toLowerCase().split(' ').map(withCapital).join(' ');

/** "View all items" -> "ViewAllItems" */
export const convertToPascalCase = (text: string) =>
  (text.match(/[\p{L}\p{N}]+/gu) ?? []).map((word) => withCapital(word.toLowerCase())).join('');

/** Keeps only letters, digits and spaces. */
export const removeSpecialCharacters = (text: unknown) => String(text ?? '').replace(/[^\p{L}\p{N}\s]/gu, '');

export const isStringAlphaNumeric = (text: string) => /^[a-zA-Z0-9]+$/.test(text);
/** @public */
export const isValidInput = (text: string) => /^[A-Z0-9]+$/.test(text);

export const removeAsterisksFromString = (text: string) => text.replaceAll('*', '');

/** Every position where the search text starts, even if two matches overlap. */
export const getTextIndices = (text: string, search: string) =>
  Array.from({ length: text.length }, (_, index) => index).filter((index) => text.startsWith(search, index));

/** A list cut into groups; the last may be shorter. */
export const reverseFlatMap = <T>(list: readonly T[] = [], size = 2): T[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, group) => list.slice(group * size, (group + 1) * size));

/** "rice", "rice and salt", "rice, salt, and oil" */
export const oxfordJoin = (list: readonly string[] = [], conjunction = 'and', none = 'None') => {
  if (list.length < 2) return list[0] ?? none;
  if (list.length === 2) return list.join(` ${conjunction} `);
  return `${list.slice(0, -1).join(', ')}, ${conjunction} ${list.at(-1)}`;
};

/** @public */
export const arrayToString = (list: readonly unknown[] = []) => String(list).replaceAll(',', '');

/** Sorts `list` itself, not a copy. Capital letters come before small letters. @public */
export const sortAlphabetcically = <T extends object>(list: T[], field: keyof T) =>
  list.sort((one, other) => {
    if (one[field] === other[field]) return 0;
    return one[field] > other[field] ? 1 : -1;
  });

/** A pattern for the size in a product's name, which may write it in another way: "155g" or "155 grams". */
const sizePattern = (size: string) => {
  const words = size.matchAll(/(\p{N}[\p{N}.]*)(?:\W*([a-z])[a-z]*)?|[a-z]+/giu);
  const parts = Array.from(words, ([word, number, unit]) => (unit ? `${number}\\W*${unit}[a-z]*` : `${word}(?!\\w)`));
  return `(?:^|[\\s,(/-]+)${parts.join('\\W*')}`;
};

/** Adds the size to a product's name, unless the name has it. Many services send the size only in its own field. */
export const withSize = (name: string, size?: string) =>
  size && !new RegExp(sizePattern(size), 'i').test(name) ? `${name} ${size}` : name;

/** Removes the size from the end of a name. Small cards show the size separately, because long names are cut off. */
export const withoutSize = (name: string, size?: string) =>
  (size && name.replace(new RegExp(`${sizePattern(size)}\\W*$`, 'i'), '')) || name;

/**
 * A product's name with its size. Keeps a number and its unit on one line, as in "55 g". A number also stays on one line
 * with the text's last word.
 */
export const withWholeSizes = (name = '', size?: string) =>
  withSize(name, size).replace(/(\p{N}) (?=(?:g|kg|mg|ml|L|oz|pcs)\b|\S+$)/giu, '$1\u00a0');
