import { useEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { keyboardTop, onKeyboardChange } from '@/platform/device/keyboard';

interface AboveKeyboardProps extends ViewProps {
  /** Space for the phone's own bar at the bottom. The open keyboard covers that bar, so the space then goes away. */
  inset?: number;
  /** The same space, if the content itself leaves it. The open keyboard then also covers this part of the content. */
  ownInset?: number;
  /** True if an open keyboard closes when this view appears. Without this, the view would start too high. */
  closesKeyboard?: boolean;
}

/**
 * Keeps its content above the phone's keyboard. Unlike `KeyboardAvoidingView`, it also notices a keyboard that stays open
 * for the next screen, because phones don't report such a keyboard again.
 */
export const AboveKeyboard = ({
  inset = 0,
  ownInset = 0,
  closesKeyboard = false,
  style,
  ...view
}: AboveKeyboardProps) => {
  const lowerEdge = useRef(0);
  /** The height that the open keyboard covers. Undefined while the keyboard is closed. */
  const [covered, setCovered] = useState<number>();
  const measure = () => {
    const top = keyboardTop();
    setCovered(top === undefined ? undefined : Math.max(0, lowerEdge.current - top));
  };
  useEffect(() => onKeyboardChange(measure), []);
  const space = covered === undefined ? inset : Math.max(0, covered - ownInset);
  return (
    <View
      {...view}
      style={[style, space > 0 && { paddingBottom: space }]}
      onLayout={({ nativeEvent: { layout } }) => {
        lowerEdge.current = layout.y + layout.height;
        if (covered !== undefined || !closesKeyboard) measure();
      }}
    />
  );
};
