import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Medallion } from './mark';
import { type DrawingProps, PesoSign } from './scene';

/** Banknotes. */
export const ZTCash = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Medallion {...props} ground={theme.positiveBase}>
      <Rect x={22} y={26} width={56} height={32} rx={3} fill={theme.positiveDark} transform="rotate(-10 50 42)" />
      <Rect x={18} y={40} width={64} height={36} rx={3} fill={theme.positiveLight} />
      <Rect x={23} y={45} width={54} height={26} rx={2} stroke={theme.surface} strokeWidth={2} opacity={0.5} />
      <Circle cx={50} cy={58} r={9} fill={theme.surface} />
      <PesoSign x={50} y={58} color={theme.positiveLight} />
      <Path d="M0 84H100V100H0Z" fill={theme.positiveBase} />
    </Medallion>
  );
};
