import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** Photos with an exclamation mark, because the app isn't allowed to open them yet. */
export const ZTPhotos = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 138, y: 38, color: theme.negativeBase, sign: 'alert' }}>
      <Rect x={66} y={34} width={62} height={56} rx={5} fill={theme.warningBase} transform="rotate(-10 97 62)" />
      <Rect x={60} y={50} width={76} height={62} rx={5} fill={fixed.white} stroke={fixed.edge} strokeWidth={2} />
      <Rect x={67} y={57} width={62} height={42} rx={2} fill={theme.iconAccentLight} />
      <Circle cx={117} cy={68} r={5.5} fill={theme.warningBase} />
      <Path d="M67 99V90L84 72L98 87L107 79L129 97V99Z" fill={theme.positiveBase} />
    </Scene>
  );
};
