import { Dimensions } from 'react-native';

/** @public */
export const dimensionKeys = { WINDOW: 'window', SCREEN: 'screen', HEIGHT: 'height', WIDTH: 'width' } as const;

type Surface = 'window' | 'screen';

/** The current size of the window or screen. If a component must follow changes, use `useWindowDimensions`. */
export const dimensions = (surface: Surface) => Dimensions.get(surface);

/** Enlarges a size in the same way as the phone enlarges text. */
export const scaledWithText = (size: number) => size * Math.max(1, dimensions('window').fontScale);

/**
 * The line limit for a text that has up to `lines` lines at the normal text size. Text of twice the size can need more
 * than twice as many lines, so this enlarges the number twice.
 */
export const lineLimit = (lines: number) => Math.ceil(scaledWithText(scaledWithText(lines)));

export const calculatedDimensions = (surface: Surface, dimension: 'width' | 'height', factor = 1) =>
  dimensions(surface)[dimension] * factor;
