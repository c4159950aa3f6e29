import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** An alarm clock at nine. */
export const ZTDealsEnded = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M80 94L72 111M116 94L124 111" stroke={fixed.brown} strokeWidth={7} strokeLinecap="round" />
      <Path d="M67 48A14 14 0 0 1 87 30ZM129 48A14 14 0 0 0 109 30Z" fill={theme.warningBase} />
      <Circle cx={98} cy={69} r={35} fill={theme.primaryBase} />
      <Circle cx={98} cy={69} r={26} fill={fixed.white} />
      <Path d="M98 50V69H84" stroke={fixed.brown} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M145 52L153 46M150 64L160 62M51 52L43 46M46 64L36 62" stroke={theme.accentText} {...ring} />
    </Scene>
  );
};

const ring = { strokeWidth: 4, strokeLinecap: 'round' } as const;
