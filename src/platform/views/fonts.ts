import type { FontFace } from './fontFaces';

/** The build packs the faces, so that the first word is drawn in them. */
export const fontFamily = (face: FontFace): string => face;
