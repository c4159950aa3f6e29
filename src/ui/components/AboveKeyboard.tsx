import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { keyboardTop } from '@/platform/device/keyboard';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';

interface AboveKeyboardProps extends ViewProps {
  /** Space for the phone's own bar at the bottom. The open keyboard covers that bar, so the space then goes away. */
  inset?: number;
}

/** Keeps its content above the phone's keyboard. */
export const AboveKeyboard = ({ inset = 0, style, children, ...view }: AboveKeyboardProps) => {
  const isShown = useKeyboardListener();
  const [lowerEdge, setLowerEdge] = useState(0);
  return (
    // `KeyboardAvoidingView` isn't used here, because it doesn't notice a keyboard that was open before.
    <View
      {...view}
      style={[style, { paddingBottom: isShown ? Math.max(0, lowerEdge - keyboardTop()) : 0 }]}
      onLayout={({ nativeEvent: { layout } }) => setLowerEdge(layout.y + layout.height)}
    >
      {children}
      {!isShown && inset > 0 && <View style={{ height: inset }} />}
    </View>
  );
};
