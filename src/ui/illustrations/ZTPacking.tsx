import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Scene } from './scene';

/** Goods on their way into a box. */
export const ZTPacking = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M60 62H136V72H60Z" fill="#775442" />
      <Rect x={70} y={34} width={18} height={36} rx={3} fill={theme.iconAccentDark} />
      <Rect x={70} y={46} width={18} height={10} fill={theme.iconAccentLight} />
      <Path d="M96 30H104V38L108 44V70H92V44L96 38Z" fill={theme.primaryBase} />
      <Rect x={92} y={50} width={16} height={9} fill={fixed.white} />
      <Circle cx={121} cy={58} r={10} fill={theme.warningBase} />
      <Rect x={62} y={68} width={72} height={44} rx={2} fill="#E2995E" />
      <Path d="M62 68H134V76H62Z" fill="#BB8453" />
      <Path d="M62 68L50 82L44 77L58 62Z" fill="#EFB37D" />
      <Path d="M134 68L146 82L152 77L138 62Z" fill="#EFB37D" />
      <Path d="M90 76H106V88L98 84L90 88Z" fill={theme.iconLightBG} />
    </Scene>
  );
};
