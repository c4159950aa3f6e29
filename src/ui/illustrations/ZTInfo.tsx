import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A road sign. */
export const ZTInfo = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M98 80V110" stroke={fixed.edge} strokeWidth={7} />
      <Path d="M84 112A14 8 0 0 1 112 112Z" fill="#8B8296" />
      <Circle cx={98} cy={54} r={33} fill={theme.negativeBase} />
      <Circle cx={98} cy={54} r={25} fill={fixed.white} />
      <Path d="M98 41V56" stroke={theme.negativeBase} strokeWidth={6.5} strokeLinecap="round" />
      <Circle cx={98} cy={67} r={3.8} fill={theme.negativeBase} />
      <Path d="M72 39A30 30 0 0 1 88 26" stroke={theme.negativeLight} strokeWidth={4} strokeLinecap="round" />
    </Scene>
  );
};
