import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A padlock on a shield. */
export const ZTSecurity = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} viewBox="0 0 197 128">
      <Path d="M98 18L132 29V62C132 88 116 104 98 112C80 104 64 88 64 62V29Z" fill={theme.primaryBase} />
      <Path d="M98 18L132 29V62C132 88 116 104 98 112Z" fill={theme.primaryDark} />
      <Path d="M86 60V50A12 12 0 0 1 110 50V60" stroke={fixed.white} strokeWidth={5} />
      <Path
        d="M82 58H114A3 3 0 0 1 117 61V82A3 3 0 0 1 114 85H82A3 3 0 0 1 79 82V61A3 3 0 0 1 82 58Z"
        fill={theme.warningBase}
      />
      <Circle cx={98} cy={69} r={4} fill={fixed.brown} />
      <Path d="M98 70V77" stroke={fixed.brown} strokeWidth={3.5} strokeLinecap="round" />
    </Scene>
  );
};
