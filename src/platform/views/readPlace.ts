import type { View } from 'react-native';
import type { Place } from './place';

/** Where a view stands in its window. `measureInWindow` would count from below the phone's upper bar. */
export const readPlace = (view: View | null, tell: (place: Place) => void) =>
  view?.measure((_left, _top, width, height, x, y) => tell({ x, y, width, height }));
