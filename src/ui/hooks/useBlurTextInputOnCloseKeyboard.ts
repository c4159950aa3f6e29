import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';
import { onKeyboardChange } from '@/platform/device/keyboard';

/** Ends the entry in a field when its keyboard closes; the platform leaves it the focus. */
export const useBlurTextInputOnCloseKeyboard = ({ ref }: { ref: RefObject<TextInput | null> }) => {
  useEffect(() => onKeyboardChange((isShown) => !isShown && ref.current?.blur()), [ref]);
};
