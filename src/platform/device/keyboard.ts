import { Keyboard, Platform, type TextInput } from 'react-native';

const when = Platform.OS === 'ios' ? 'Will' : 'Did';

/** Reports true when the on-screen keyboard shows and false when it hides. */
export const onKeyboardChange = (listener: (isShown: boolean) => void) => {
  const show = Keyboard.addListener(`keyboard${when}Show`, () => listener(true));
  const hide = Keyboard.addListener(`keyboard${when}Hide`, () => listener(false));
  return () => {
    show.remove();
    hide.remove();
  };
};

/** The upper edge of the open keyboard in the window. Undefined while the keyboard is closed. */
export const keyboardTop = () => Keyboard.metrics()?.screenY;

export const dismissKeyboard = () => Keyboard.dismiss();

/**
 * Focuses a field and opens the keyboard. After Back has closed the keyboard, the field still has the focus, and
 * `focus()` alone does nothing.
 */
export const focusField = (field: TextInput | null | undefined) => {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
};
