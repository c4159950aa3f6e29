import { Keyboard, Platform, type TextInput } from 'react-native';

const when = Platform.OS === 'ios' ? 'Will' : 'Did';

/** Reports true when the on-screen keyboard shows and false when it hides. An open keyboard is reported at once. */
export const onKeyboardChange = (listener: (isShown: boolean) => void) => {
  const show = Keyboard.addListener(`keyboard${when}Show`, () => listener(true));
  const hide = Keyboard.addListener(`keyboard${when}Hide`, () => listener(false));
  // If the keyboard stays open for a field of the next screen, Android doesn't report it again.
  if (Keyboard.isVisible()) listener(true);
  return () => {
    show.remove();
    hide.remove();
  };
};

/** The upper edge of the open keyboard in the window. */
export const keyboardTop = () => Keyboard.metrics()?.screenY ?? Number.POSITIVE_INFINITY;

export const dismissKeyboard = () => Keyboard.dismiss();

/**
 * Focuses a field and opens the keyboard. After Back has closed the keyboard, the field still has the focus, and
 * `focus()` alone does nothing.
 */
export const focusField = (field: TextInput | null | undefined) => {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
};
