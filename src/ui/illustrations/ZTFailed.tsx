import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Phone, Scene, signs } from './scene';

/** A phone without a connection. */
export const ZTFailed = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Phone />
      <Circle cx={98} cy={60} r={14} fill={theme.negativeBase} />
      <Path d={signs.cross} transform="translate(98 60)" stroke={fixed.white} strokeWidth={4.5} strokeLinecap="round" />
      <Path
        d="M61 50A26 26 0 0 0 59 70M135 50A26 26 0 0 1 137 70M49 40A44 44 0 0 0 49 80M147 40A44 44 0 0 1 147 80"
        stroke={theme.warningBase}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="6 8"
      />
    </Scene>
  );
};
