import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';

const Coin = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size / 50})`}>
    <Circle cx={25} cy={25} r={25} fill={useTheme().warningBase} />
    <Path d="M14 17H36M25 17V37" stroke="#6E3900" strokeWidth={7} strokeLinecap="round" />
  </G>
);

/** A picture of a phone with coins. */
export const SellLoadPicture = () => (
  <Svg width={142} height={114} viewBox="0 0 142 114" fill="none" aria-hidden>
    <Circle cx={68} cy={62} r={62} fill="#0F7768" />
    <Rect x={34} y={8} width={66} height={120} rx={8} fill="#FFFFFF" />
    <Rect x={42} y={20} width={50} height={78} rx={2} fill="#E2F4F1" />
    <Path d="M52 42H84M52 53H84M52 64H68" stroke="#038674" strokeWidth={4} strokeLinecap="round" />
    <Coin x={82} y={14} size={34} />
    <Coin x={10} y={66} size={24} />
  </Svg>
);
