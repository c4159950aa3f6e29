import type { FontFace } from './fontFaces';

/** On a phone, the fonts are a part of the app, so no other font is needed. */
export const fontFamily = (face: FontFace): string => face;
