import { useEffect, useMemo } from 'react';
import { Animated, Easing } from 'react-native';
import type { PlannedMotionProps } from './plannedMotionProps';

/** A view that moves once, as `plan` says. No JavaScript runs while it moves. */
export const PlannedMotion = ({ property, plan, style, ...others }: PlannedMotionProps) => {
  const { time, moving } = useMemo(() => {
    const time = new Animated.Value(0);
    if (!plan) return { time, moving: undefined };
    const value = time.interpolate({
      inputRange: [...plan.times],
      outputRange: property === 'rotate' ? plan.values.map((degrees) => `${degrees}deg`) : [...plan.values],
    });
    return { time, moving: property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] } };
  }, [property, plan]);
  useEffect(() => {
    const duration = plan?.times.at(-1);
    if (!duration) return;
    const motion = Animated.timing(time, {
      toValue: duration,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    motion.start();
    return () => motion.stop();
  }, [time, plan]);
  return <Animated.View style={[style, moving as object]} {...others} />;
};
