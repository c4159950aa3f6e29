import type { FontFace } from './fontFaces';

/** The page loads the fonts. Until they arrive, it uses other fonts that take the same room. */
export const fontFamily = (face: FontFace): string =>
  `${face}, ${/Bold/.test(face) ? 'Poppins-Stand-in-Bold' : 'Poppins-Stand-in'}, sans-serif`;
