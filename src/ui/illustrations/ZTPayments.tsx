import { Circle, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { CoinStack, type DrawingProps, fixed, PesoSign, Scene } from './scene';

/** Banknotes and coins. */
export const ZTPayments = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Rect x={56} y={38} width={76} height={42} rx={4} fill={theme.positiveDark} transform="rotate(-8 94 59)" />
      <Rect x={54} y={58} width={80} height={44} rx={4} fill={theme.positiveBase} />
      <Rect x={60} y={64} width={68} height={32} rx={2} stroke={fixed.white} strokeWidth={2.5} opacity={0.7} />
      <Circle cx={94} cy={80} r={10} fill={fixed.white} />
      <PesoSign x={94} y={80} color={theme.positiveDark} />
      <CoinStack x={132} count={4} />
      <CoinStack x={58} count={2} />
    </Scene>
  );
};
