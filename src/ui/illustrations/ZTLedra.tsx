import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { Mark } from './mark';

/** The icon of store credit, for use beside amounts. */
export const ZTLedra = ({ width = 24, height = 24, color }: { width?: number; height?: number; color?: string }) => {
  const theme = useTheme();
  return (
    <Mark width={width} height={height} viewBox="0 0 24 24">
      <Rect width={24} height={24} rx={5} fill={color || theme.qrPhCodeBackground} />
      <Path
        d="M8 6.5V17.5H16"
        stroke={theme.colorBGTextHigh}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={15.5} cy={8.6} r={2.3} fill={theme.colorBGTextHigh} />
    </Mark>
  );
};
