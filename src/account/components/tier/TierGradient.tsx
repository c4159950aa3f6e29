import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getColors } from '@/account/rules/tierColors';
import { upgradeProfileSlice } from '@/account/state/upgradeProfileSlice';
import { useTheme } from '@/ui/theme/themeContext';

/** A ground in the colours of the store's tier. */
export const TierGradient = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const { start, end } = getColors(useSelector(upgradeProfileSlice.selectors.tier), useTheme());
  return (
    <LinearGradient colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
      {children}
    </LinearGradient>
  );
};
