import type { View } from 'react-native';
import type { Place } from './place';

export const readPlace = (view: View | null, tell: (place: Place) => void) =>
  view?.measureInWindow((x, y, width, height) => tell({ x, y, width, height }));
