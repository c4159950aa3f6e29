import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, PesoSign, Scene } from './scene';

/** An open book. */
export const ZTGuide = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M46 40H150V112H46Z" fill={theme.primaryBase} />
      <Path
        d="M98 44C86 34 68 32 52 34V104C68 102 86 104 98 112C110 104 128 102 144 104V34C128 32 110 34 98 44Z"
        fill={fixed.white}
      />
      <Path d="M98 44V112" stroke={fixed.edge} strokeWidth={3} />
      <Path
        d="M62 50H86M62 62H86M62 74H78M112 86H132"
        stroke={theme.warningBase}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={121} cy={60} r={13} fill={theme.warningBase} />
      <PesoSign x={121} y={60} color={fixed.brown} />
    </Scene>
  );
};
