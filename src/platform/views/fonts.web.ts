import type { FontFace } from './fontFaces';

/** The page declares the faces, with stand-ins that take the same room until they have arrived. */
export const fontFamily = (face: FontFace): string =>
  `${face}, ${/Bold/.test(face) ? 'Poppins-Stand-in-Bold' : 'Poppins-Stand-in'}, sans-serif`;
