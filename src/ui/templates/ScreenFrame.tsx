import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';
import { getID } from '@/ui/testIds';

interface ScreenFrameProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Fills the screen between the phone's bars and its keyboard. */
export const ScreenFrame = ({ children, style, testID }: ScreenFrameProps) => {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardListener();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.frame, { paddingTop: top, paddingLeft: left, paddingRight: right }, style]}
      {...getID(testID)}
    >
      {children}
      {!isKeyboardShown && <View style={{ height: bottom }} />}
    </KeyboardAvoidingView>
  );
};

const styles = { frame: { flex: 1, width: '100%' } } as const;
