import { type Ref, useEffect, useImperativeHandle, useMemo } from 'react';
import { Animated, type ColorValue, Easing, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { useNativeDriver } from '@/ui/styles/motion';
import { defaultLoadingAnimation, type LoadingAnimation } from '@/ui/theme/editionThemes';
import { useTheme } from '@/ui/theme/themeContext';

/** Lets the caller start, stop and reset the movement of the dots. */
export interface LoadingDotsRef {
  play: () => void;
  pause: () => void;
  reset: () => void;
}

interface LoadingDotsProps {
  ref?: Ref<LoadingDotsRef>;
  size?: number;
  color?: ColorValue;
  animation?: LoadingAnimation;
}

/** Dots that rise and fall in turn, to show that something is loading. */
export const LoadingDots = ({ ref, size = 8, color, animation = defaultLoadingAnimation }: LoadingDotsProps) => {
  const theme = useTheme();
  const { dots, loop } = animation;
  const step = loop / (dots + 3);
  const progress = useMemo(() => new Animated.Value(0), []);
  const motion = useMemo(
    () =>
      Animated.loop(
        Animated.timing(progress, { toValue: loop, duration: loop, easing: Easing.linear, useNativeDriver }),
      ),
    [progress, loop],
  );
  useEffect(() => {
    motion.start();
    return () => motion.stop();
  }, [motion]);
  useImperativeHandle(
    ref,
    () => ({ play: () => motion.start(), pause: () => motion.stop(), reset: () => motion.reset() }),
    [motion],
  );
  return (
    <View style={[Containers.rowCenterCenter, { gap: size * 0.75, height: size * 2 }]}>
      {Array.from({ length: dots }, (_, dot) => {
        const translateY = progress.interpolate({
          inputRange: [-1, dot * step, (dot + 2) * step, (dot + 4) * step, loop + 1],
          outputRange: [0, 0, -size, 0, 0],
        });
        return (
          <Animated.View
            key={dot}
            style={{
              width: size,
              height: size,
              borderRadius: size / 2,
              backgroundColor: color ?? theme.primaryBase,
              transform: [{ translateY }],
            }}
          />
        );
      })}
    </View>
  );
};
