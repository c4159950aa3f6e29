import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EndlessMotion } from '@/platform/views/endlessMotion';
import { useTheme } from '@/ui/theme/themeContext';

interface SkeletonLoaderProps {
  width: number;
  baseColor?: string;
  highlightColor?: string;
  /** The bar's other styles: height, corners, margins. */
  customContainerStyles?: StyleProp<ViewStyle>;
}

/** A grey bar in place of a line that is still loading. A light moves over it. */
export const SkeletonLoader = ({
  width = 0,
  baseColor,
  highlightColor,
  customContainerStyles,
}: SkeletonLoaderProps) => {
  const theme = useTheme();
  const base = baseColor || theme.skeletonLoaderBaseColor;
  const highlight = highlightColor || theme.skeletonLoaderHighlightColor;
  return (
    <View style={[styles.bar, customContainerStyles, { width, backgroundColor: base }]} aria-hidden>
      <EndlessMotion property="translateX" from={-width} to={width} duration={1500} style={StyleSheet.absoluteFill}>
        <LinearGradient
          colors={[base, highlight, base]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </EndlessMotion>
    </View>
  );
};

const styles = StyleSheet.create({ bar: { height: 16, borderRadius: 8, overflow: 'hidden' } });
