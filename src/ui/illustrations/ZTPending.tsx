import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** An hourglass. */
export const ZTPending = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M76 28H120V38C120 52 105 56 105 65C105 74 120 78 120 92V102H76V92C76 78 91 74 91 65C91 56 76 52 76 38Z"
        fill={fixed.white}
      />
      <Path d="M82 44H114C111 52 101 55 98 62C95 55 85 52 82 44Z" fill={theme.warningBase} />
      <Path d="M98 62V90" stroke={theme.warningBase} strokeWidth={3} strokeLinecap="round" />
      <Path d="M81 102C83 92 92 86 98 84C104 86 113 92 115 102Z" fill={theme.warningBase} />
      <Rect x={69} y={20} width={58} height={10} rx={4} fill={theme.primaryBase} />
      <Rect x={69} y={102} width={58} height={10} rx={4} fill={theme.primaryBase} />
    </Scene>
  );
};
