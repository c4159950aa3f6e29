import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EndlessMotionProps } from './endlessMotionProps';
import { keyframe } from './keyframe';

/** Uses a CSS animation, because browsers run those without JavaScript. */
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
  const { motion } = useMemo(() => {
    return StyleSheet.create({
      motion: {
        animationKeyframes: { '0%': keyframe(property, from), '100%': keyframe(property, to) },
        animationDuration: `${duration}ms`,
        animationDirection: isSwinging ? 'alternate' : 'normal',
        animationIterationCount: 'infinite',
        animationTimingFunction: isSwinging ? 'ease-in-out' : 'linear',
      } as object,
    });
  }, [property, from, to, duration, isSwinging]);
  return <View style={[style, !isStill && motion]} {...others} />;
};
