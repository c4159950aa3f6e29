import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene, Sparks } from './scene';

export const ZTEmptyCart = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M50 38H62L72.5 86H120.5L130 52H66"
        stroke={theme.primaryBase}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M82 63V75M97 63V75M112 63V75"
        stroke={theme.primaryBase}
        strokeWidth={5}
        strokeLinecap="round"
        opacity={0.55}
      />
      <Circle cx={79} cy={102} r={8} fill={theme.warningBase} />
      <Circle cx={113} cy={102} r={8} fill={theme.warningBase} />
      <Sparks />
    </Scene>
  );
};
