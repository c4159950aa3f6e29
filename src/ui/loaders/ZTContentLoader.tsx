import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { EndlessMotion } from '@/platform/views/endlessMotion';
import { useTheme } from '@/ui/theme/themeContext';

interface ZTContentLoaderProps {
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** The area that contains the shapes, as "left top width height". */
  viewBox?: string;
  /** Despite its name, this is a time in seconds. In this time, the highlight appears and disappears once. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  /** The shapes: `ZTRect` and others. */
  children?: ReactNode;
}

/** A skeleton: it shows the shapes of content that is still loading. */
export const ZTContentLoader = ({
  width = '100%',
  height = 550,
  viewBox,
  speed = 2,
  style,
  children,
}: ZTContentLoaderProps) => {
  const { contentLoaderBackground, contentLoaderForeground } = useTheme();
  // Draw the shapes twice, and change only the opacity of the upper drawing. This is cheaper than a new drawing for
  // each frame.
  const draw = (fill: string) => (
    <Svg width="100%" height="100%" viewBox={viewBox} fill={fill}>
      {children}
    </Svg>
  );
  return (
    <View style={[{ width: width as DimensionValue, height: height as DimensionValue }, style]} aria-hidden>
      {draw(contentLoaderBackground)}
      {/* The highest opacity is only 0.4, because in dark themes, both colours together would be too bright. */}
      <EndlessMotion
        property="opacity"
        from={0}
        to={0.4}
        duration={speed * 500}
        isSwinging
        style={StyleSheet.absoluteFill}
      >
        {draw(contentLoaderForeground)}
      </EndlessMotion>
    </View>
  );
};
