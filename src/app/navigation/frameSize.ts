import type { ReactNode } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a browser these stand in for the navigation library's own, which measure each stack for headers and a tab bar that
 * this app doesn't draw: that made the browser lay out every new screen once more. See metro.config.js.
 */
export const useFrameSize = <T>(select: (size: ScaledSize) => T) => select(Dimensions.get('window'));
export const FrameSizeProvider = ({ render }: { render: (measure: object) => ReactNode }) => render({});
