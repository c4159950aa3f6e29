import { useCallback, useRef } from 'react';
import { Animated, Easing, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

const top = 5;
/**
 * The greeting hides only if the list is at least this much longer than the screen. A shorter list would move
 * back to its top when the greeting hides. At the top, the greeting shows again. So it would hide and show forever.
 */
const leastRoom = 60;

/** Hides the greeting when the owner scrolls down, and shows it at the top again. No component is redrawn for this. */
export const useGreetingMotion = () => {
  const opacity = useRef(new Animated.Value(1)).current;
  const height = useRef(new Animated.Value(1)).current;
  const target = useRef(1);
  const onScroll = useCallback(
    ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const toValue = contentOffset.y <= top ? 1 : 0;
      if (toValue === target.current) return;
      if (!toValue && contentSize.height - layoutMeasurement.height < leastRoom) return;
      target.current = toValue;
      Animated.parallel([
        Animated.timing(opacity, { toValue, duration: 250, useNativeDriver: false }),
        Animated.timing(height, { toValue, duration: 350, easing: Easing.linear, useNativeDriver: false }),
      ]).start();
    },
    [opacity, height],
  );
  return { opacity, height, onScroll };
};
