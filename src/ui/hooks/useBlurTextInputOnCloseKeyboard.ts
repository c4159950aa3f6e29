import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';
import { onKeyboardChange } from '@/platform/device/keyboard';

/** Takes the focus from a field when the keyboard closes, because the platform doesn't. */
export const useBlurTextInputOnCloseKeyboard = ({ ref }: { ref: RefObject<TextInput | null> }) => {
  useEffect(() => onKeyboardChange((isShown) => !isShown && ref.current?.blur()), [ref]);
};
