import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene, Sparks } from './scene';

/** Two speech bubbles. */
export const ZTConnect = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M64 26H112A8 8 0 0 1 120 34V60A8 8 0 0 1 112 68H82L68 80V68H64A8 8 0 0 1 56 60V34A8 8 0 0 1 64 26Z"
        fill={theme.primaryBase}
      />
      {[76, 88, 100].map((x) => (
        <Circle key={x} cx={x} cy={47} r={4} fill={fixed.white} />
      ))}
      <Path
        d="M96 58H132A8 8 0 0 1 140 66V90A8 8 0 0 1 132 98H130V112L114 98H96A8 8 0 0 1 88 90V66A8 8 0 0 1 96 58Z"
        fill={theme.positiveBase}
      />
      <Path d="M100 72H128M100 84H118" stroke={fixed.white} strokeWidth={4.5} strokeLinecap="round" />
      <Sparks />
    </Scene>
  );
};
