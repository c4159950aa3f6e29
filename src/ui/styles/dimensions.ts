import { Dimensions } from 'react-native';

/** @public */
export const dimensionKeys = { WINDOW: 'window', SCREEN: 'screen', HEIGHT: 'height', WIDTH: 'width' } as const;

type Surface = 'window' | 'screen';

/** The size at the moment of the call; components that follow changes use `useWindowDimensions`. */
export const dimensions = (surface: Surface) => Dimensions.get(surface);

/** A size that suits the usual letters, larger by as much as the phone's owner wants them. */
export const withLetters = (size: number) => size * Math.max(1, dimensions('window').fontScale);

/** The most lines of a text that may take so many in the usual letters: larger ones also leave more of each line empty. */
export const lineLimit = (lines: number) => Math.ceil(withLetters(withLetters(lines)));

export const calculatedDimensions = (surface: Surface, dimension: 'width' | 'height', factor = 1) =>
  dimensions(surface)[dimension] * factor;
