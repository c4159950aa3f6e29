import { language } from './settings/language';

// biome-ignore lint/suspicious/noExplicitAny: a text may be built from any values
type Entry = string | ((...values: any[]) => string) | Readonly<Record<string, string>>;
type Pair<T extends Entry = Entry> = readonly [ph: T, eng: T];
type Table = Readonly<Record<string, Pair>>;
type Texts<T extends Table> = { readonly [K in keyof T]: T[K][0] extends string ? string : T[K][0] };

/**
 * A table of texts, each as [Filipino, English]. Reading a key gives the text of the app's language:
 *   const texts = createTexts({ ADD: ['Idagdag', 'Add'], LEFT: [(n: number) => `${n} na lang`, (n: number) => `${n} left`] });
 */
export const createTexts = <const T extends Table>(table: T): Texts<T> => {
  const column = language() === 'eng' ? 1 : 0;
  return Object.fromEntries(Object.entries(table).map(([key, pair]) => [key, pair[column]])) as Texts<T>;
};

/** True if the app is in Filipino. Some screens then show an extra line of text. */
export const isNonEnglish = () => language() !== 'eng';
