import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { envConfig } from '@/core/settings/envConfig';
import { getColors } from '@/profile/rules/tierColors';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { useTheme } from '@/ui/theme/themeContext';

/** A background in the colours of the store's tier. An edition without tiers has one colour for all stores. */
export const TierGradient = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const theme = useTheme();
  const { start, end } = getColors(useSelector(upgradeProfileSlice.selectors.tier), theme);
  const plain = envConfig.IS_TIERS_DISABLED && theme.accentBase;
  return (
    <LinearGradient colors={[plain || start, plain || end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
      {children}
    </LinearGradient>
  );
};
