import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';
import { storeMark } from './storeMark';

/** A shop with a question mark, because the owner still has to choose the shop. */
export const ZTShopQuestion = ({ width, height, iconStyle }: DrawingProps) => {
  const theme = useTheme();
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 56 58">
      <Rect x={1} y={9} width={48} height={48} rx={8} stroke={theme.borderTertiary} strokeWidth={2} />
      <Path
        d={storeMark}
        transform="translate(7 15) scale(1.5)"
        stroke={theme.primaryDefault}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={46} cy={10} r={9.5} fill={theme.colorBGTextHigh} stroke={theme.borderTertiary} />
      <Path
        d="M43 8A3 3 0 1 1 46 11V12M46 15V15.1"
        stroke={theme.lightBGHigh}
        strokeWidth={2.2}
        strokeLinecap="round"
      />
    </Mark>
  );
};
