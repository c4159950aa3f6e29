import { type ReactNode, useEffect, useMemo } from 'react';
import { Animated, type DimensionValue, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { useNativeDriver } from '@/ui/styles/motion';
import { Pixel } from '@/ui/styles/pixel';
import { useTheme } from '@/ui/theme/themeContext';

export interface ZTContentLoaderProps {
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** Coordinates of the shapes: "left top width height". */
  viewBox?: string;
  /** Seconds in which the highlight comes and goes. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  /** The shapes: `ZTRect` and others. */
  children?: ReactNode;
}

/** A skeleton: the shapes of content that is still to come. */
export const ZTContentLoader = ({
  width = '100%',
  height = Pixel(550),
  viewBox,
  speed = 2,
  style,
  children,
}: ZTContentLoaderProps) => {
  const { contentLoaderBackground, contentLoaderForeground } = useTheme();
  const highlight = useMemo(() => new Animated.Value(0), []);
  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(highlight, {
        toValue,
        duration: speed * 500,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver,
      });
    const animation = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    animation.start();
    return () => animation.stop();
  }, [highlight, speed]);
  // Two still drawings and one changing opacity: moving a light inside a drawing would paint it anew for every frame.
  const draw = (fill: string) => (
    <Svg width="100%" height="100%" viewBox={viewBox} fill={fill}>
      {children}
    </Svg>
  );
  return (
    <View style={[{ width: width as DimensionValue, height: height as DimensionValue }, style]} aria-hidden>
      {draw(contentLoaderBackground)}
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: highlight }]}>
        {draw(contentLoaderForeground)}
      </Animated.View>
    </View>
  );
};
