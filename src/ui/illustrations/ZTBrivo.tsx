import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';

/** A wallet in one colour. `primaryColor` is the colour of its clasp. */
export const ZTBrivo = ({
  width = 24,
  height = 24,
  iconStyle,
  color,
  primaryColor,
}: DrawingProps & { color?: string; primaryColor?: string }) => {
  const theme = useTheme();
  const fill = color || theme.lightBGMid;
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 17 16">
      <Path d="M2.5 4.2L11.6 .8A.9 .9 0 0 1 12.8 1.6V4.2Z" fill={fill} />
      <Path
        d="M2.5 5H14.5A1.5 1.5 0 0 1 16 6.5V14A1.5 1.5 0 0 1 14.5 15.5H2.5A1.5 1.5 0 0 1 1 14V6.5A1.5 1.5 0 0 1 2.5 5Z"
        fill={fill}
      />
      <Path d="M12.2 8.6H16V12H12.2A1.7 1.7 0 0 1 12.2 8.6Z" fill={primaryColor || theme.surface} />
    </Mark>
  );
};
