import { Circle, G, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, fixed, Phone, Scene } from './scene';

/** A phone with switches on its screen. */
export const ZTAppPermissions = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Phone>
        {[40, 59.5, 79].map((y, index) => (
          <G key={y}>
            <Rect x={84} y={y - 2} width={9} height={4} rx={2} fill={fixed.edge} />
            <Rect x={97} y={y - 6} width={16} height={12} rx={6} fill={index === 1 ? fixed.edge : theme.positiveBase} />
            <Circle cx={index === 1 ? 103 : 107} cy={y} r={4} fill={fixed.white} />
          </G>
        ))}
      </Phone>
    </Scene>
  );
};
