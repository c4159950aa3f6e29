import { Dimensions } from 'react-native';

/** @public */
export const dimensionKeys = { WINDOW: 'window', SCREEN: 'screen', HEIGHT: 'height', WIDTH: 'width' } as const;

type Surface = 'window' | 'screen';

/** The size at the moment of the call. If a component must follow changes of the size, use `useWindowDimensions`. */
export const dimensions = (surface: Surface) => Dimensions.get(surface);

/** Enlarges a size in the same way as the phone enlarges text. */
export const scaledWithText = (size: number) => size * Math.max(1, dimensions('window').fontScale);

/**
 * The highest number of lines for a text that takes up to `lines` lines in the normal text size. If text is twice as
 * large, it needs more than twice as many lines, because more space stays empty at the end of each line.
 */
export const lineLimit = (lines: number) => Math.ceil(scaledWithText(scaledWithText(lines)));

export const calculatedDimensions = (surface: Surface, dimension: 'width' | 'height', factor = 1) =>
  dimensions(surface)[dimension] * factor;
