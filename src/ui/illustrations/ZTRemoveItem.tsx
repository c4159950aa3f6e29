import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** A shopping bag with a minus sign. */
export const ZTRemoveItem = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 128, y: 92, color: theme.negativeBase, sign: 'minus' }}>
      <Path d="M68 42H128L123 112H73Z" fill={theme.warningBase} />
      <Path d="M68 42H128L126.9 58H69.1Z" fill={fixed.goldShade} />
      <Path d="M84 53V34A14 14 0 0 1 112 34V53" stroke={fixed.brown} strokeWidth={4} strokeLinecap="round" />
    </Scene>
  );
};
