import { type ReactNode, useEffect, useState } from 'react';
import { AccessibilityInfo, type ColorValue, StyleSheet, View } from 'react-native';
import { EndlessMotion } from '@/platform/views/endlessMotion';
import { useTheme } from '@/ui/theme/themeContext';

interface PulsingTileProps {
  size?: number;
  /** The colour of the ring. */
  color?: ColorValue;
  children?: ReactNode;
}

/** Draws attention to its content with a ring that grows and shrinks, unless the phone is set to less motion. */
export const PulsingTile = ({ size = 100, color, children }: PulsingTileProps) => {
  const theme = useTheme();
  const [isStill, setStill] = useState(true);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setStill);
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setStill);
    return () => changes?.remove();
  }, []);
  const ring = { width: size, height: size, borderRadius: size / 2, borderColor: color ?? theme.warningLight };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <EndlessMotion
        property="scale"
        from={1}
        to={1.4}
        duration={1200}
        isSwinging
        isStill={isStill}
        style={[styles.ring, ring]}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: 2 },
});
