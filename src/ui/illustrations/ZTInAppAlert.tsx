import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A bell that rings. */
export const ZTInAppAlert = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 130, y: 40, color: theme.negativeBase, sign: 'alert' }}>
      <Circle cx={98} cy={100} r={11} fill={fixed.goldShade} />
      <Circle cx={98} cy={26} r={6} fill={fixed.goldShade} />
      <Path
        d="M98 28C116 28 124 42 124 58C124 78 128 86 136 94V100H60V94C68 86 72 78 72 58C72 42 80 28 98 28Z"
        fill={theme.warningBase}
      />
      <Path d="M84 62C84 50 88 43 94 40" stroke={fixed.white} strokeWidth={4} strokeLinecap="round" />
    </Scene>
  );
};
