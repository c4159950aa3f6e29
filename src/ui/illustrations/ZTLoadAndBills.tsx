import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Medallion } from './mark';
import { type DrawingProps, fixed } from './scene';

/** A phone and a bill. */
export const ZTLoadAndBills = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Medallion {...props} ground={theme.primaryBase}>
      <Path d="M48 26H80V82L74.7 78L69.3 82L64 78L58.7 82L53.3 78L48 82Z" fill={theme.warningLight} />
      <Path d="M62 38H73M62 48H73M62 58H73" stroke={fixed.brown} strokeWidth={3} strokeLinecap="round" />
      <Rect x={22} y={28} width={32} height={56} rx={5} fill={fixed.white} />
      <Rect x={26} y={34} width={24} height={38} rx={2} fill={theme.positiveBase} />
      <Path
        d="M32 58A9 9 0 0 1 44 58M35 62.5A5 5 0 0 1 41 62.5"
        stroke={fixed.white}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
      <Circle cx={38} cy={46} r={4.5} fill={theme.warningBase} />
      <Path d="M0 84H100V100H0Z" fill={theme.primaryDark} />
    </Medallion>
  );
};
