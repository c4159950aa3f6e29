import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/ui/styles/motion';
import { useTheme } from '@/ui/theme/themeContext';

const count = 36;
/** Gives numbers that look random but are the same each time. */
const scatter = (piece: number, trait: number) => Math.abs(Math.sin(piece * 5 + trait) * 10000) % 1;
const pieces = Array.from({ length: count }, (_, piece) => ({
  left: scatter(piece, 1),
  start: scatter(piece, 2) * 0.35,
  drift: (scatter(piece, 3) - 0.5) * 90,
  turns: 1 + Math.round(scatter(piece, 4) * 3),
  width: 6 + scatter(piece, 5) * 5,
}));

const Fall = ({ width, height }: LayoutRectangle) => {
  const theme = useTheme();
  const colors = [theme.primaryBase, theme.warningBase, theme.positiveLight, theme.primaryLight];
  const time = useMemo(() => new Animated.Value(0), []);
  useEffect(() => {
    const fall = Animated.timing(time, { toValue: 1, duration: 2600, easing: Easing.linear, useNativeDriver });
    fall.start();
    return () => fall.stop();
  }, [time]);
  return pieces.map(({ left, start, drift, turns, width: size }, piece) => {
    const move = (from: number | string, to: number | string) =>
      time.interpolate({
        inputRange: [start, start + 0.65],
        outputRange: [from, to] as number[],
        extrapolate: 'clamp',
      });
    return (
      <Animated.View
        key={piece}
        style={{
          position: 'absolute',
          top: -20,
          left: left * width,
          width: size,
          height: size * 1.6,
          borderRadius: 2,
          backgroundColor: colors[piece % colors.length],
          transform: [
            { translateY: move(0, height + 40) },
            { translateX: move(0, drift) },
            { rotate: move('0deg', `${turns * 180}deg`) },
          ],
        }}
      />
    );
  });
};

/** Confetti that falls once over the parent element. The owner can press what is below it. */
export const ZTConfetti = ({ isVisible = true }: { isVisible?: boolean }) => {
  const [area, setArea] = useState<LayoutRectangle>();
  if (!isVisible) return null;
  return (
    <View
      style={[StyleSheet.absoluteFill, { overflow: 'hidden', pointerEvents: 'none' }]}
      aria-hidden
      onLayout={({ nativeEvent }) => setArea((known) => known ?? nativeEvent.layout)}
    >
      {area ? <Fall {...area} /> : null}
    </View>
  );
};
