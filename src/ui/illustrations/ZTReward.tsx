import { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene, Sparks } from './scene';

/** A present. Its paper can take the colour of the promotion. */
export const ZTReward = ({ primaryColor, ...props }: DrawingProps & { primaryColor?: string }) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path
        d="M98 46C84 46 76 40 78 32C81 23 95 28 98 46ZM98 46C112 46 120 40 118 32C115 23 101 28 98 46Z"
        stroke={theme.warningBase}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Rect x={66} y={62} width={64} height={50} rx={3} fill={primaryColor || theme.primaryBase} />
      <Rect x={60} y={46} width={76} height={18} rx={4} fill={primaryColor || theme.primaryBase} />
      <Path d="M66 64H130V69H66Z" fill={theme.black} opacity={0.2} />
      <Rect x={91} y={46} width={14} height={66} fill={theme.warningBase} />
      <Sparks />
    </Scene>
  );
};
