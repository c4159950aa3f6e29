import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';

interface AboveKeyboardProps extends ViewProps {
  /**
   * Space at the bottom for the phone's own bar. The keyboard covers that bar, so the space is removed while the
   * keyboard is open.
   */
  inset?: number;
}

/** Keeps its content above the phone's keyboard. */
export const AboveKeyboard = ({ inset = 0, children, ...view }: AboveKeyboardProps) => {
  const isShown = useKeyboardListener();
  return (
    // Enabled only while the keyboard is open. Otherwise a gap as high as the phone's bars would stay after the
    // keyboard has closed.
    <KeyboardAvoidingView behavior="padding" enabled={isShown} {...view}>
      {children}
      {!isShown && inset > 0 && <View style={{ height: inset }} />}
    </KeyboardAvoidingView>
  );
};
