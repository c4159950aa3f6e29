import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A delivery truck. */
export const ZTTracking = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Rect x={52} y={46} width={58} height={52} rx={4} fill={theme.primaryBase} />
      <Path d="M113 60H131L146 78V94A4 4 0 0 1 142 98H113Z" fill={theme.warningBase} />
      <Path d="M119 66H129L137 77H119Z" fill={fixed.white} />
      <Path d="M52 86H110V98H56A4 4 0 0 1 52 94Z" fill={theme.primaryDark} />
      {[72, 128].map((x) => (
        <Circle key={x} cx={x} cy={101} r={7.5} fill={fixed.white} stroke={fixed.brown} strokeWidth={7} />
      ))}
      <Path d="M28 58H42M20 72H42M32 86H42" stroke={theme.accentText} strokeWidth={4} strokeLinecap="round" />
    </Scene>
  );
};
