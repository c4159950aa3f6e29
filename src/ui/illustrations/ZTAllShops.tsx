import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';
import { storeMark } from './storeMark';

/** The icon that stands for all shops together. */
export const ZTAllShops = ({ width, height, iconStyle }: DrawingProps) => {
  const theme = useTheme();
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 44 44">
      <Rect width={44} height={44} rx={8} fill={theme.iconLightBG} />
      <Path
        d={storeMark}
        transform="translate(10 10)"
        stroke={theme.primaryBase}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Mark>
  );
};
