import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, Sparks } from './scene';

/** An open padlock. */
export const ZTUnlock = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M80 64V42A17 17 0 0 1 113 36" stroke={fixed.brown} strokeWidth={7} strokeLinecap="round" />
      <Rect x={66} y={60} width={64} height={52} rx={7} fill={theme.warningBase} />
      <Path d="M66 67A7 7 0 0 1 73 60H123A7 7 0 0 1 130 67V71H66Z" fill={fixed.goldShade} />
      <Circle cx={98} cy={90} r={13} fill={fixed.white} />
      <Circle cx={98} cy={87} r={4.5} fill={theme.primaryBase} />
      <Path d="M98 88V96" stroke={theme.primaryBase} strokeWidth={4} strokeLinecap="round" />
      <Sparks />
    </Scene>
  );
};
