import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** An empty shelf. Dotted lines show where the goods were. */
export const ZTOutOfStock = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props} badge={{ x: 138, y: 38, color: theme.negativeBase, sign: 'cross' }}>
      <Path d="M61 26V112M135 26V112" stroke={fixed.brown} strokeWidth={6} />
      <Path d="M72 56V36H88V56M97 56V32H111V56M72 94V76H96V94M106 94V70H122V94" {...places} stroke={fixed.goldShade} />
      <Rect x={55} y={56} width={86} height={8} rx={2} fill={theme.warningBase} />
      <Rect x={55} y={94} width={86} height={8} rx={2} fill={theme.warningBase} />
      <Path d="M74 58H90V67H74ZM106 96H122V105H106Z" fill={theme.primaryBase} />
    </Scene>
  );
};

const places = { strokeWidth: 2.5, strokeLinejoin: 'round', strokeDasharray: '4 4' } as const;
