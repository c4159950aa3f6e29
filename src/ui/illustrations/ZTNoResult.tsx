import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, Sparks } from './scene';

/** A magnifying glass that has found nothing. */
export const ZTNoResult = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M112 80L130 104" stroke={fixed.brown} strokeWidth={11} strokeLinecap="round" />
      <Path d="M107 73L113 81" stroke={theme.warningBase} strokeWidth={8} />
      <Circle cx={90} cy={53} r={29} fill={fixed.white} stroke={theme.primaryBase} strokeWidth={8} />
      <Path d="M80 49V51M100 49V51" stroke="#8B8296" strokeWidth={5} strokeLinecap="round" />
      <Path d="M81 65Q90 58 99 65" stroke="#8B8296" strokeWidth={4} strokeLinecap="round" />
      <Sparks />
    </Scene>
  );
};
