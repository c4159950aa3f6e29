import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/ui/components/AboveKeyboard';
import { getID } from '@/ui/testIds';

interface ScreenFrameProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** True on screens above the app's own bar, which leaves room for the phone's bar at the bottom. */
export const AboveBar = createContext(false);

/** Fills the screen between the phone's bars and its keyboard. */
export const ScreenFrame = ({ children, style, testID }: ScreenFrameProps) => {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return (
    <AboveKeyboard
      inset={useContext(AboveBar) ? 0 : bottom}
      style={[styles.frame, { paddingTop: top, paddingLeft: left, paddingRight: right }, style]}
      {...getID(testID)}
    >
      {/* Absolute content ignores the paddings, so it needs its own frame. */}
      <View style={styles.content}>{children}</View>
    </AboveKeyboard>
  );
};

const styles = { frame: { flex: 1, width: '100%' }, content: { flex: 1 } } as const;
