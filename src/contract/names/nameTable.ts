/** A table in which every name stands for its own text. */
export const nameTable = <const N extends string>(names: readonly N[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [K in N]: K };
