import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';

interface AboveKeyboardProps extends ViewProps {
  /** Space for the phone's own bar at the bottom. The open keyboard covers that bar, so the space then goes away. */
  inset?: number;
}

/** Keeps its content above the phone's keyboard. */
export const AboveKeyboard = ({ inset = 0, children, ...view }: AboveKeyboardProps) => {
  const isShown = useKeyboardListener();
  return (
    // Enable this only while the keyboard is open. Otherwise, a gap would stay after the keyboard has closed.
    <KeyboardAvoidingView behavior="padding" enabled={isShown} {...view}>
      {children}
      {!isShown && inset > 0 && <View style={{ height: inset }} />}
    </KeyboardAvoidingView>
  );
};
