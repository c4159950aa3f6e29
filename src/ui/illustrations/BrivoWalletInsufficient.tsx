import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import { type DrawingProps, fixed } from './scene';

/** A wallet with too little money. */
export const BrivoWalletInsufficient = ({ width = 32, height = 32, iconStyle }: DrawingProps) => {
  const theme = useTheme();
  return (
    <Mark width={width} height={height} iconStyle={iconStyle} viewBox="0 0 46 32">
      <Path d="M5 9L23.6 1.4A1.8 1.8 0 0 1 26 3V9Z" fill={theme.primaryDark} />
      <Rect x={1} y={7.5} width={31} height={23} rx={4} fill={theme.primaryBase} />
      <Path d="M23.5 15H32V23H23.5A4 4 0 0 1 23.5 15Z" fill={theme.secondaryBGColor} />
      <Path
        d="M33.4 12.6A2 2 0 0 1 36.9 12.6L45 27A2 2 0 0 1 43.2 30H27.1A2 2 0 0 1 25.3 27Z"
        fill={theme.warningBase}
      />
      <Path d="M35.15 18V23M35.15 26.4V26.5" stroke={fixed.brown} strokeWidth={2.2} strokeLinecap="round" />
    </Mark>
  );
};
