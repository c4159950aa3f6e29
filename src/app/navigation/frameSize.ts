import type { ReactNode } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a browser, these replace two parts of the navigation library (see metro.config.js). The library's own parts lay
 * out every new screen twice, to make room for headers that this app doesn't draw.
 */
export const useFrameSize = <T>(select: (size: ScaledSize) => T) => select(Dimensions.get('window'));
export const FrameSizeProvider = ({ render }: { render: (measure: object) => ReactNode }) => render({});
