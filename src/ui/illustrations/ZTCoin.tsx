import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import { type DrawingProps, fixed } from './scene';

/** A gold coin. */
export const ZTCoin = ({ width, height, iconStyle }: DrawingProps) => (
  <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 50 50">
    <Circle cx={25} cy={25} r={25} fill={useTheme().warningBase} />
    <Circle cx={25} cy={25} r={18.5} stroke="#D68914" strokeWidth={3.5} />
    <Path d="M16 17.5H34M25 17.5V34.5" stroke={fixed.brown} strokeWidth={6.5} strokeLinecap="round" />
  </Mark>
);
