/** A table in which each name is its own value. */
export const nameTable = <const N extends string>(names: readonly N[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [K in N]: K };

/** "ADD_TO_CART" and "AddToCart" read "Add to cart". */
const toWords = (name: string) => {
  const words = name
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** A table in which the value of each name is its words. Events send these words, because people read them. */
export const wordTable = <const N extends string>(names: readonly N[]) =>
  Object.fromEntries(names.map((name) => [name, toWords(name)])) as { readonly [K in N]: string };
