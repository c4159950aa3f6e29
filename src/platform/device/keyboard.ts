import { Keyboard, Platform } from 'react-native';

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

export const dismissKeyboard = () => Keyboard.dismiss();
