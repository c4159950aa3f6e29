import { Dimensions } from 'react-native';

export const dimensionKeys = { WINDOW: 'window', SCREEN: 'screen', HEIGHT: 'height', WIDTH: 'width' } as const;

type Surface = 'window' | 'screen';

/** The size at the moment of the call; components that follow changes use `useWindowDimensions`. */
export const dimensions = (surface: Surface) => Dimensions.get(surface);

export const calculatedDimensions = (surface: Surface, dimension: 'width' | 'height', factor = 1) =>
  dimensions(surface)[dimension] * factor;
