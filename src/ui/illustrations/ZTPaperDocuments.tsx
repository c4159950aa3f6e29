import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** Papers and a pen. */
export const ZTPaperDocuments = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Rect x={82} y={22} width={52} height={70} rx={4} fill={theme.warningBase} transform="rotate(8 108 57)" />
      <Path d="M70 28H104L118 42V112H70A4 4 0 0 1 66 108V32A4 4 0 0 1 70 28Z" fill={fixed.white} />
      <Path d="M104 28L118 42H108A4 4 0 0 1 104 38Z" fill={fixed.edge} />
      <Path d="M75 54H108M75 65H108M75 76H96" stroke={fixed.edge} strokeWidth={4} strokeLinecap="round" />
      <Path d="M75 42H92" stroke={theme.primaryBase} strokeWidth={5} strokeLinecap="round" />
      <Path d="M142 62L151 68L125 107L113 112L115 100Z" fill={theme.positiveBase} />
      <Path d="M115 100L125 107L113 112Z" fill={fixed.brown} />
    </Scene>
  );
};
