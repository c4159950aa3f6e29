import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, Sparks } from './scene';

/** A winner's cup with a star. */
export const ZTMissionRewards = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M74 32H62V42A16 16 0 0 0 76 58M122 32H134V42A16 16 0 0 1 120 58"
        stroke={fixed.goldShade}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Path d="M72 24H124V50A26 26 0 0 1 72 50Z" fill={theme.warningBase} />
      <Path d="M98 74V98" stroke={fixed.goldShade} strokeWidth={10} />
      <Rect x={78} y={94} width={40} height={18} rx={3} fill={theme.primaryBase} />
      <Path
        d="M98 32L102.4 41L112.3 42.4L105.1 49.3L106.8 59.1L98 54.5L89.2 59.1L90.9 49.3L83.7 42.4L93.6 41Z"
        fill={fixed.white}
      />
      <Sparks />
    </Scene>
  );
};
