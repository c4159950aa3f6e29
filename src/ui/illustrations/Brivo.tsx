import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';

/** The wallet's logo: a letter B in two parts. */
export const Brivo = ({
  width = 24,
  height = 24,
  iconStyle,
  primaryColor,
  secondaryColor,
}: DrawingProps & { primaryColor?: string; secondaryColor?: string }) => {
  const theme = useTheme();
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 24 24">
      <Path
        d="M5 3.5A1.5 1.5 0 0 1 6.5 2H12.5A4.5 4.5 0 0 1 12.5 11H5Z"
        fill={secondaryColor || theme.brivoSecondary}
      />
      <Path d="M5 12.5H14A4.75 4.75 0 0 1 14 22H6.5A1.5 1.5 0 0 1 5 20.5Z" fill={primaryColor || theme.brivoPrimary} />
    </Mark>
  );
};
