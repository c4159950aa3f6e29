import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EndlessMotionProps } from './endlessMotionProps';

/** Browsers move what their own rules describe beside the script. */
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
    const at = (value: number) =>
      property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] };
    return StyleSheet.create({
      motion: {
        animationKeyframes: { '0%': at(from), '100%': at(to) },
        animationDuration: `${duration}ms`,
        animationDirection: isSwinging ? 'alternate' : 'normal',
        animationIterationCount: 'infinite',
        animationTimingFunction: isSwinging ? 'ease-in-out' : 'linear',
      } as object,
    });
  }, [property, from, to, duration, isSwinging]);
  return <View style={[style, !isStill && motion]} {...others} />;
};
