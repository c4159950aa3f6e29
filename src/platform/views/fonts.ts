import type { FontFace } from './fontFaces';

/** The build contains the fonts, so even the first word is drawn in them. */
export const fontFamily = (face: FontFace): string => face;
