import Svg, { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';

/** The app's logo: a store on an orange tile. */
export const AppSign = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 32 32">
    <Rect width={32} height={32} rx={8} fill={useTheme().primaryBase} />
    <Path
      d="M6.5 17h19a2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0"
      fill="#FFC9B3"
    />
    <Path d="M8.5 12.5h15l2 4.6h-19z" fill="#FFFFFF" />
    <Path d="M6.5 24.7h19" stroke="#FFFFFF" strokeWidth={1.9} strokeLinecap="round" />
  </Svg>
);
