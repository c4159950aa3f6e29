import { useCallback, useRef } from 'react';
import { Animated, Easing, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

const top = 5;
/** A list that is hardly longer than the screen would come back to its top, and so for ever. */
const leastRoom = 60;

/** Hides the greeting once the home is scrolled, and shows it at the top again. Nothing is drawn anew meanwhile. */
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
