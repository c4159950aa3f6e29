import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A pin on a map. */
export const ZTLocation = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M52 82L78 74V104L52 112Z" fill={theme.positiveLight} />
      <Path d="M78 74L118 82V112L78 104Z" fill={theme.positiveBase} />
      <Path d="M118 82L144 74V104L118 112Z" fill={theme.positiveLight} />
      <Path
        d="M58 100Q76 84 98 96T138 86"
        stroke={fixed.white}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="5 7"
      />
      <Path d="M98 94C88 78 74 66 74 46A24 24 0 0 1 122 46C122 66 108 78 98 94Z" fill={theme.primaryBase} />
      <Circle cx={98} cy={46} r={10} fill={fixed.white} />
    </Scene>
  );
};
