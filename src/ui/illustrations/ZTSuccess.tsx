import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, Sparks } from './scene';

/** A prize ribbon with a check mark. */
export const ZTSuccess = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M84 78L74 112L87 105L96 112V80Z" fill={theme.positiveDark} />
      <Path d="M112 78L122 112L109 105L100 112V80Z" fill={theme.positiveDark} />
      <Circle cx={98} cy={56} r={33} fill={theme.positiveLight} />
      <Circle cx={98} cy={56} r={24} fill={fixed.white} />
      <Path
        d="M87 57L95 65L110 48"
        stroke={theme.positiveDark}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Sparks />
    </Scene>
  );
};
