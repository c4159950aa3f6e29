import { useEffect, useMemo } from 'react';
import { Animated, Easing, View } from 'react-native';
import type { EndlessMotionProps } from './endlessMotionProps';

/**
 * A view that moves as long as it is shown. No JavaScript runs while it moves, so it stays smooth when the app is busy.
 */
export const EndlessMotion = ({
  property,
  from,
  to,
  duration,
  isSwinging = false,
  isStill = false,
  style,
  ...others
}: EndlessMotionProps) => {
  const way = useMemo(() => new Animated.Value(0), []);
  useEffect(() => {
    if (isStill) return;
    const easing = isSwinging ? Easing.inOut(Easing.quad) : Easing.linear;
    const turn = (toValue: number) =>
      Animated.timing(way, { toValue, duration, easing, useNativeDriver: true, isInteraction: false });
    const motion = Animated.loop(isSwinging ? Animated.sequence([turn(1), turn(0)]) : turn(1));
    motion.start();
    return () => motion.stop();
  }, [way, duration, isSwinging, isStill]);
  if (isStill) return <View style={style} {...others} />;
  const value = way.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const moving = property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] };
  return <Animated.View style={[style, moving as object]} {...others} />;
};
