import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyframe } from './keyframe';
import type { PlannedMotionProps } from './plannedMotionProps';

/** Uses a CSS animation, because browsers run those without JavaScript. */
export const PlannedMotion = ({ property, plan, style, ...others }: PlannedMotionProps) => {
  const motion = useMemo(() => {
    const duration = plan?.times.at(-1);
    if (!plan || !duration) return;
    const steps = plan.times.map((time, step) => [
      `${(100 * time) / duration}%`,
      keyframe(property, plan.values[step] ?? 0),
    ]);
    return StyleSheet.create({
      motion: {
        animationKeyframes: Object.fromEntries(steps),
        animationDuration: `${duration}ms`,
        animationTimingFunction: 'linear',
        animationFillMode: 'forwards',
      } as object,
    }).motion;
  }, [property, plan]);
  return <View style={[style, motion]} {...others} />;
};
