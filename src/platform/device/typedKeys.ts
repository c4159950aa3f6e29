import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing on a phone, because its owner presses the keys on the screen. */
export const useTypedKeys = (_keypad: RefObject<View | null>, _onKey: (key: string) => void) => {};
