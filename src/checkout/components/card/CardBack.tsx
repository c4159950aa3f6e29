import { Path, Rect } from 'react-native-svg';
import { fixed, Scene } from '@/ui/illustrations/scene';
import { useTheme } from '@/ui/theme/themeContext';

/** A picture of the back of a card, with the security code marked. */
export const CardBack = () => {
  const theme = useTheme();
  return (
    <Scene>
      <Rect x={42} y={28} width={112} height={72} rx={7} fill={theme.accentBase} />
      <Rect x={42} y={38} width={112} height={14} fill={theme.accentDark} />
      <Rect x={52} y={62} width={58} height={14} rx={2} fill={fixed.white} />
      <Path
        d="M57 69c5-4 8 3 13-1s8 3 13-1 8 2 12 0"
        stroke={fixed.edge}
        strokeWidth={2}
        strokeLinecap="round"
        fill="none"
      />
      <Rect
        x={114}
        y={59}
        width={32}
        height={20}
        rx={5}
        fill={fixed.white}
        stroke={theme.primaryBase}
        strokeWidth={3}
      />
      <Path
        d="M122 69h.01M130 69h.01M138 69h.01"
        stroke={theme.lightBGHigh}
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
    </Scene>
  );
};
