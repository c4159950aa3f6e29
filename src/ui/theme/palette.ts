import type { defaultDark } from './palettes/defaultDark';

/** One record of colour roles for each theme; every theme has the same roles. */
export type Palette = {
  readonly [K in keyof typeof defaultDark]: (typeof defaultDark)[K] extends string ? string : (typeof defaultDark)[K];
};
