import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useMemo } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/ui/styles/motion';
import { Pixel } from '@/ui/styles/pixel';
import { useTheme } from '@/ui/theme/themeContext';

interface SkeletonLoaderProps {
  width: number;
  baseColor?: string;
  highlightColor?: string;
  /** The other looks of the bar: height, corners, margins. */
  customContainerStyles?: StyleProp<ViewStyle>;
}

/** A bar in place of a line that is still to come. A light runs over it. */
export const SkeletonLoader = ({
  width = 0,
  baseColor,
  highlightColor,
  customContainerStyles,
}: SkeletonLoaderProps) => {
  const theme = useTheme();
  const base = baseColor || theme.skeletonLoaderBaseColor;
  const highlight = highlightColor || theme.skeletonLoaderHighlightColor;
  const pass = useMemo(() => new Animated.Value(0), []);
  useLayoutEffect(() => {
    const animation = Animated.loop(
      Animated.timing(pass, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    animation.start();
    return () => animation.stop();
  }, [pass]);
  const translateX = pass.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View style={[styles.bar, customContainerStyles, { width, backgroundColor: base }]} aria-hidden>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={[base, highlight, base]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ bar: { height: Pixel(16), borderRadius: Pixel(8), overflow: 'hidden' } });
