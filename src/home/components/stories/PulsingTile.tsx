import { type ReactNode, useEffect, useMemo } from 'react';
import { AccessibilityInfo, Animated, type ColorValue, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/ui/styles/motion';
import { Pixel } from '@/ui/styles/pixel';
import { useTheme } from '@/ui/theme/themeContext';

interface PulsingTileProps {
  size?: number;
  /** That of the ring. */
  color?: ColorValue;
  children?: ReactNode;
}

/** Draws the eye to what it holds by a ring that grows and shrinks, unless the phone asks for less motion. */
export const PulsingTile = ({ size = 100, color, children }: PulsingTileProps) => {
  const theme = useTheme();
  const scale = useMemo(() => new Animated.Value(1), []);
  useEffect(() => {
    const turn = (toValue: number) => Animated.timing(scale, { toValue, duration: 1200, useNativeDriver });
    const pulse = Animated.loop(Animated.sequence([turn(1.4), turn(1)]));
    const follow = (isStill: boolean) => (isStill ? pulse.reset() : pulse.start());
    let isShown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((isStill) => isShown && follow(isStill));
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', follow);
    return () => {
      isShown = false;
      changes?.remove();
      pulse.stop();
    };
  }, []);
  const ring = { width: size, height: size, borderRadius: size / 2, borderColor: color ?? theme.warningLight };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Animated.View style={[styles.ring, ring, { transform: [{ scale }] }]} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: Pixel(2) },
});
