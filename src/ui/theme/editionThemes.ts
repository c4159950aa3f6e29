import type { Palette } from './palette';
import { defaultDark } from './palettes/defaultDark';
import { defaultLight } from './palettes/defaultLight';
import { brivo, keyAccounts, mesavo, nuro, yumbraDark, yumbraLight } from './palettes/editionPalettes';

export const DEFAULT_DARK = 'defaultDark';
export const DEFAULT_LIGHT = 'lightTheme';
export const KEY_ACCOUNTS = 'ztHalvo';
export const MESAVO = 'mesavo';
export const BRIVO = 'brivo';
export const YUMBRA_LIGHT = 'yumbraLight';
export const YUMBRA_DARK = 'yumbraDark';
export const NURO = 'nuro';

export const themePalettes = { defaultDark, defaultLight, keyAccounts, mesavo, brivo, yumbraLight, yumbraDark, nuro };

export const appThemes: Readonly<Record<string, Palette>> = {
  [DEFAULT_DARK]: defaultDark,
  [DEFAULT_LIGHT]: defaultLight,
  [KEY_ACCOUNTS]: keyAccounts,
  [MESAVO]: mesavo,
  [BRIVO]: brivo,
  [YUMBRA_LIGHT]: yumbraLight,
  [YUMBRA_DARK]: yumbraDark,
  [NURO]: nuro,
};
/** @public */
export const THEMES = Object.keys(appThemes);

/** The folder of each theme's documents, such as its terms. @public */
export const docsFolders: Readonly<Record<string, string>> = {
  [DEFAULT_DARK]: 'default',
  [DEFAULT_LIGHT]: 'defaultLight',
  [KEY_ACCOUNTS]: 'ZtHalvo',
  [MESAVO]: 'Mesavo',
  [BRIVO]: 'Brivo',
  [YUMBRA_LIGHT]: 'Yumbra',
  [YUMBRA_DARK]: 'YumbraDark',
  [NURO]: 'nuro',
};

/** The movement of the loader's dots, which rise one after the other. `dots` is their number. */
export interface LoadingAnimation {
  dots: number;
  /** The milliseconds until the movement starts again. */
  loop: number;
}
export const defaultLoadingAnimation: LoadingAnimation = { dots: 3, loop: 1000 };
/** Themes without an entry use `defaultLoadingAnimation`. */
export const loadingAnimations: Readonly<Record<string, LoadingAnimation>> = {
  [DEFAULT_DARK]: defaultLoadingAnimation,
  [DEFAULT_LIGHT]: defaultLoadingAnimation,
  [KEY_ACCOUNTS]: { dots: 4, loop: 1200 },
  [MESAVO]: defaultLoadingAnimation,
  [YUMBRA_LIGHT]: defaultLoadingAnimation,
  [YUMBRA_DARK]: defaultLoadingAnimation,
};
