import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Medallion } from './mark';
import { type DrawingProps, fixed } from './scene';

/** Goods on a shelf. The drawing stands for Vudarur, the part of the app in which owners order stock. */
export const ZTVudarur = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Medallion {...props} ground={theme.warningBase}>
      <Path d="M20 46Q24 38 22 32H48Q46 38 50 46V78A6 6 0 0 1 44 84H26A6 6 0 0 1 20 78Z" fill={fixed.white} />
      <Path d="M20 56H50V72H20Z" fill={theme.primaryBase} />
      <Path d="M58 34H64V42L68 49V84H54V49L58 42Z" fill={theme.positiveBase} />
      <Rect x={54} y={58} width={14} height={12} fill={fixed.white} />
      <Rect x={71} y={60} width={16} height={24} rx={2} fill={theme.primaryDark} />
      <Rect x={71} y={66} width={16} height={9} fill={theme.warningLight} />
      <Path d="M0 84H100V100H0Z" fill={fixed.goldShade} />
    </Medallion>
  );
};
