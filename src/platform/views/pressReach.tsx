import type { PressableProps } from 'react-native';

/** Does nothing on a phone, because phones support `hitSlop` by themselves. */
export const PressReach = (_: { hitSlop: PressableProps['hitSlop'] }) => null;
