import { Rect } from 'react-native-svg';

/** A rectangle of a skeleton: `x`, `y`, `width`, `height`, corner radii `rx` and `ry`. */
export const ZTRect = Rect;
