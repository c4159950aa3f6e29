import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene } from './scene';

/** A bank with an exclamation mark, because the owner hasn't linked a bank account yet. */
export const ZTBank = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 140, y: 38, color: theme.positiveBase, sign: 'alert' }}>
      <Path d="M98 28L140 52H56Z" fill={theme.primaryBase} />
      <Rect x={56} y={52} width={84} height={9} fill={theme.primaryDark} />
      <Path d="M66 61H78V100H66ZM92 61H104V100H92ZM118 61H130V100H118Z" fill={theme.warningBase} />
      <Rect x={54} y={99} width={88} height={13} rx={2} fill={theme.primaryBase} />
    </Scene>
  );
};
