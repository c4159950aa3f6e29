import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene } from './scene';

/** A radio mast without a signal. */
export const ZTSystemError = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 132, y: 92, color: theme.negativeBase, sign: 'cross' }}>
      <Path d="M98 52L80 110M98 52L116 110M88 84H108M84 98H112" stroke={theme.primaryBase} strokeWidth={5} />
      <Circle cx={98} cy={48} r={8} fill={theme.warningBase} />
      <Path
        d="M82 34A21 21 0 0 0 82 62M114 34A21 21 0 0 1 114 62M71 24A36 36 0 0 0 71 72M125 24A36 36 0 0 1 125 72"
        stroke="#A9A1B3"
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeDasharray="7 8"
      />
      <Rect x={74} y={106} width={48} height={6} rx={2} fill={theme.primaryDark} />
    </Scene>
  );
};
