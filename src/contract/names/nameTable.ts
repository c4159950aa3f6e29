/** A table in which each name is its own value. */
export const nameTable = <const N extends string>(names: readonly N[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [K in N]: K };

/** Turns "ADD_TO_CART" or "AddToCart" into "Add to cart". */
const toWords = (name: string) => {
  const words = name
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * A table that gives each name its text for events, such as "Add to cart" for "ADD_TO_CART". People read these texts in
 * reports.
 */
export const wordTable = <const N extends string>(names: readonly N[]) =>
  Object.fromEntries(names.map((name) => [name, toWords(name)])) as { readonly [K in N]: string };
