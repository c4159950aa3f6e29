import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { CoinStack, type DrawingProps, fixed, Scene } from './scene';

/** A voucher among coins. */
export const ZTTOCRewards = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M50 40H146A5 5 0 0 1 151 45V56A9 9 0 0 0 151 74V85A5 5 0 0 1 146 90H50A5 5 0 0 1 45 85V74A9 9 0 0 0 45 56V45A5 5 0 0 1 50 40Z"
        fill={theme.primaryBase}
        transform="rotate(-6 98 65)"
      />
      <Path d="M117 42V86" stroke={fixed.white} strokeWidth={3.5} strokeDasharray="6 6" transform="rotate(-6 98 65)" />
      <Path d="M70 78L94 52" stroke={fixed.white} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={73} cy={57} r={5.5} stroke={fixed.white} strokeWidth={4.5} />
      <Circle cx={91} cy={73} r={5.5} stroke={fixed.white} strokeWidth={4.5} />
      <CoinStack x={138} count={4} />
      <CoinStack x={110} count={2} />
    </Scene>
  );
};
