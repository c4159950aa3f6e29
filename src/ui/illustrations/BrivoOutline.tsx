import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';

const upper = 'M5 3.5A1.5 1.5 0 0 1 6.5 2H12.5A4.5 4.5 0 0 1 12.5 11H5ZM6.6 3.6V9.4H12.5A2.9 2.9 0 0 0 12.5 3.6Z';
const lower = 'M5 12.5H14A4.75 4.75 0 0 1 14 22H6.5A1.5 1.5 0 0 1 5 20.5ZM6.6 14.1V20.4H14A3.15 3.15 0 0 0 14 14.1Z';

/** The wallet's logo, drawn in lines. */
export const BrivoOutline = ({ width = 24, height = 24, iconStyle, color }: DrawingProps & { color?: string }) => {
  const { textMid } = useTheme();
  const fill = color || textMid;
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 24 24">
      <Path d={upper} fill={fill} stroke={fill} strokeWidth={0.9} />
      <Path d={lower} fill={fill} stroke={fill} strokeWidth={0.9} />
      <Circle cx={12} cy={17.2} r={1.2} fill={fill} />
    </Mark>
  );
};
