import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Person, Scene } from './scene';

/** A field agent with a badge. */
export const ZTInteractAgents = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 134, y: 38, color: theme.positiveBase, sign: 'check' }}>
      <Person x={98} skin="#C98A5E" shirt={theme.primaryBase}>
        <Path d="M-16 1V-1A16 16 0 0 1 16 -1V1Q12 -8 -2 -8Q-11 -8 -16 1Z" fill="#3B1E00" />
      </Person>
      <Path d="M90 88L98 99L106 88" stroke={fixed.white} strokeWidth={3} />
      <Rect x={90} y={97} width={16} height={13} rx={2} fill={fixed.white} />
      <Path d="M94 102H102M94 106H99" stroke={fixed.edge} strokeWidth={2} />
    </Scene>
  );
};
