import type { PressableProps } from 'react-native';

/** Phones feel for presses beside a small part by themselves, browsers don't. */
export const PressReach = (_: { hitSlop: PressableProps['hitSlop'] }) => null;
