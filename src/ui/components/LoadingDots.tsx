import { useEffect, useMemo } from 'react';
import { Animated, type ColorValue, Easing, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { useNativeDriver } from '@/ui/styles/motion';
import { defaultLoadingAnimation, type LoadingAnimation } from '@/ui/theme/editionThemes';
import { useTheme } from '@/ui/theme/themeContext';

interface LoadingDotsProps {
  size?: number;
  color?: ColorValue;
  animation?: LoadingAnimation;
}

/** Dots that rise and fall in turn: something is under way. */
export const LoadingDots = ({ size = 8, color, animation = defaultLoadingAnimation }: LoadingDotsProps) => {
  const { dots, loop } = animation;
  const step = loop / (dots + 3);
  const theme = useTheme();
  const progress = useMemo(() => new Animated.Value(0), []);
  useEffect(() => {
    const motion = Animated.loop(
      Animated.timing(progress, { toValue: loop, duration: loop, easing: Easing.linear, useNativeDriver }),
    );
    motion.start();
    return () => motion.stop();
  }, [progress, loop]);
  return (
    <View style={[Containers.rowCenterCenter, { gap: size * 0.7, height: size * 2 }]}>
      {Array.from({ length: dots }, (_, dot) => (
        <Animated.View
          key={dot}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: color ?? theme.primaryBase,
            transform: [
              {
                translateY: progress.interpolate({
                  inputRange: [0, dot * step, (dot + 2) * step, (dot + 4) * step, loop].map((at, i) => at + i * 0.001),
                  outputRange: [0, 0, -size, 0, 0],
                }),
              },
            ],
          }}
        />
      ))}
    </View>
  );
};
