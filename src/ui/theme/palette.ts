import type { defaultDark } from './palettes/defaultDark';

/** The colours of a theme, by their use. Every theme has the same names. */
export type Palette = {
  readonly [K in keyof typeof defaultDark]: (typeof defaultDark)[K] extends string ? string : (typeof defaultDark)[K];
};
