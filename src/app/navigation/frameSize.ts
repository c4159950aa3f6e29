import type { ReactNode } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a browser, these replace two parts of the navigation library. The library's own parts measure each stack for
 * headers and a tab bar that this app doesn't draw, so the browser had to lay out every new screen twice. See
 * metro.config.js.
 */
export const useFrameSize = <T>(select: (size: ScaledSize) => T) => select(Dimensions.get('window'));
export const FrameSizeProvider = ({ render }: { render: (measure: object) => ReactNode }) => render({});
