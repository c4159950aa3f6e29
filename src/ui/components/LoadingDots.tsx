import { useEffect, useMemo } from 'react';
import { Animated, type ColorValue, Easing, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { useNativeDriver } from '@/ui/styles/motion';
import { useTheme } from '@/ui/theme/themeContext';

const dots = [0, 1, 2];
const loop = 1000;
const step = loop / 6;

/** Three dots that rise and fall in turn: something is under way. */
export const LoadingDots = ({ size = 8, color }: { size?: number; color?: ColorValue }) => {
  const theme = useTheme();
  const progress = useMemo(() => new Animated.Value(0), []);
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(progress, { toValue: loop, duration: loop, easing: Easing.linear, useNativeDriver }),
    );
    animation.start();
    return () => animation.stop();
  }, [progress]);
  return (
    <View style={[Containers.rowCenterCenter, { gap: size * 0.7, height: size * 2 }]}>
      {dots.map((dot) => (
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
