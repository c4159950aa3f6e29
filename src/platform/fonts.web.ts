import type { FontFace } from './fontFaces';

export const fontFamily = (face: FontFace): string => `${face}, sans-serif`;
