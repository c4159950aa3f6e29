import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';

interface AboveKeyboardProps extends ViewProps {
  /** Room at the foot, for the phone's own bar: the keyboard lies over that. */
  inset?: number;
}

/** Ends where the phone's keyboard begins. */
export const AboveKeyboard = ({ inset = 0, children, ...view }: AboveKeyboardProps) => {
  const isShown = useKeyboardListener();
  return (
    // Left on, it would keep the height of the phone's bars free after the keyboard has closed.
    <KeyboardAvoidingView behavior="padding" enabled={isShown} {...view}>
      {children}
      {!isShown && inset > 0 && <View style={{ height: inset }} />}
    </KeyboardAvoidingView>
  );
};
