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
import { isPressMeant } from './isPressMeant';

/** Where it returns a promise, the press lasts until that has ended. */
type OnPress = ((event: GestureResponderEvent) => unknown) | null;

interface Pressing {
  onPress?: OnPress;
  /** For keys, plus and minus, as for what is ticked: each press is meant, however quickly they come. */
  countsEach?: boolean;
  ref?: Ref<View>;
}

/** One press has one effect: the next counts once the first has ended, and the screen has shown what it did. */
const useSinglePress = (onPress: OnPress = null) => {
  const isOut = useRef(false);
  return (event: GestureResponderEvent) => {
    if (isOut.current || !isPressMeant(event)) return;
    const end = onPress?.(event);
    if (!(end instanceof Promise)) return;
    isOut.current = true;
    end.finally(() => {
      isOut.current = false;
    });
  };
};

const pressedOnce =
  <Props extends Pick<PlainPressableProps, 'accessibilityRole' | 'children' | 'hitSlop'> & { onPress?: OnPress }>(
    Part: ComponentType<Props>,
  ) =>
  ({ countsEach, ...props }: Omit<Props, 'onPress'> & Pressing) => {
    const { onPress, hitSlop } = props as Props;
    const children = props.children as ReactNode;
    const press = useSinglePress(onPress);
    const isEach = countsEach ?? props.accessibilityRole === 'checkbox';
    return (
      <Part {...(props as unknown as Props)} onPress={isEach || !onPress ? onPress : press}>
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
/** Words to press, alone or in a sentence. */
export const TextLink = pressedOnce<TextProps>(Text);
