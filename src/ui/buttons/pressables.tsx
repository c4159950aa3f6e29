import { type ComponentType, type ReactNode, type Ref, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable as PlainPressable,
  type PressableProps as PlainPressableProps,
  TouchableOpacity as PlainTouchableOpacity,
  type TouchableOpacityProps as PlainTouchableOpacityProps,
  Text,
  type TextProps,
  type View,
} from 'react-native';
import { PressReach } from '@/platform/views/pressReach';
import '@/platform/views/keyPresses';
import { isIntendedPress } from './isIntendedPress';

/** If the function returns a promise, the button ignores further presses until the promise ends. */
type OnPress = ((event: GestureResponderEvent) => unknown) | null;

interface Pressing {
  onPress?: OnPress;
  /**
   * Counts every press, even quick ones. Set this for keys, and for plus and minus buttons. Checkboxes do this by
   * default.
   */
  countsEach?: boolean;
  ref?: Ref<View>;
}

/** Ignores a press until the screen shows the result of the last press. */
const useSinglePress = (onPress: OnPress = null) => {
  const isOut = useRef(false);
  return (event: GestureResponderEvent) => {
    if (isOut.current || !isIntendedPress(event)) return;
    const end = onPress?.(event);
    if (!(end instanceof Promise)) return;
    isOut.current = true;
    end.finally(() => {
      isOut.current = false;
    });
  };
};

interface PartProps
  extends Pick<PlainPressableProps, 'accessibilityRole' | 'aria-selected' | 'children' | 'focusable' | 'hitSlop'> {
  onPress?: OnPress;
}

const pressedOnce =
  <Props extends PartProps>(Part: ComponentType<Props>) =>
  ({ countsEach, ...props }: Omit<Props, 'onPress'> & Pressing) => {
    const { onPress, hitSlop } = props as Props;
    const children = props.children as ReactNode;
    const press = useSinglePress(onPress);
    const isEach = countsEach ?? props.accessibilityRole === 'checkbox';
    return (
      <Part
        {...(props as unknown as Props)}
        // Browsers ignore `aria-selected` at a button.
        aria-pressed={props.accessibilityRole === 'button' ? props['aria-selected'] : undefined}
        // In browsers, the Tab key ignores `focusable` at a `Pressable`.
        tabIndex={props.focusable === false ? -1 : undefined}
        onPress={isEach || !onPress ? onPress : press}
      >
        {hitSlop ? (
          <>
            <PressReach hitSlop={hitSlop} />
            {children}
          </>
        ) : (
          children
        )}
      </Part>
    );
  };

export type TouchableOpacityProps = Omit<PlainTouchableOpacityProps, 'onPress'> & Pressing;

export const TouchableOpacity = pressedOnce<PlainTouchableOpacityProps>(PlainTouchableOpacity);
export const Pressable = pressedOnce<PlainPressableProps>(PlainPressable);
/** Text that can be pressed, alone or inside a sentence. */
export const TextLink = pressedOnce<TextProps>(Text);
