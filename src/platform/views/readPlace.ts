import type { View } from 'react-native';
import type { Place } from './place';

/** Reads where a view is in the window. Uses `measure`, because `measureInWindow` ignores the phone's status bar. */
export const readPlace = (view: View | null, tell: (place: Place) => void) =>
  view?.measure((_left, _top, width, height, x, y) => tell({ x, y, width, height }));
