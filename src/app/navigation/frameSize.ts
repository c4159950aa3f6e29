import type { ReactNode } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a browser, `useFrameSize` and `FrameSizeProvider` replace two functions of the navigation library (see
 * metro.config.js). The library's own functions lay out every new screen twice, to make room for headers that this app
 * doesn't draw.
 */
export const useFrameSize = <T>(select: (size: ScaledSize) => T) => select(Dimensions.get('window'));
export const FrameSizeProvider = ({ render }: { render: (measure: object) => ReactNode }) => render({});
