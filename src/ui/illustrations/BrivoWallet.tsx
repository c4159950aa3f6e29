import type { ViewStyle } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';
import type { DrawingProps } from './scene';

export interface WalletStyle extends ViewStyle {
  primaryColor?: string;
  secondaryColor?: string;
}

/**
 * The wallet that stands beside balances. `iconStyle` can also hold colours, for example for a wallet that can't be
 * used.
 */
export const BrivoWallet = ({
  width = 32,
  height = 32,
  iconStyle,
}: Omit<DrawingProps, 'iconStyle'> & { iconStyle?: WalletStyle }) => {
  const theme = useTheme();
  const { primaryColor, secondaryColor, ...style } = iconStyle ?? {};
  return (
    <Mark width={width} height={height} iconStyle={style} viewBox="0 0 33 33">
      <Path d="M6.5 12L22.7 4.9A1.6 1.6 0 0 1 25 6.4V12Z" fill={primaryColor || theme.qrPhCodeBackground} />
      <Rect x={3} y={10} width={27} height={19.5} rx={3.5} fill={primaryColor || theme.warningBase} />
      <Path d="M22 16.5H30V23H22A3.25 3.25 0 0 1 22 16.5Z" fill={secondaryColor || theme.colorBGTextHigh} />
      <Circle cx={22.6} cy={19.75} r={1.5} fill={primaryColor || '#AA680E'} />
    </Mark>
  );
};
