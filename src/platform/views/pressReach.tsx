import type { PressableProps } from 'react-native';

/** Phones support `hitSlop` by themselves, so they need nothing here. */
export const PressReach = (_: { hitSlop: PressableProps['hitSlop'] }) => null;
