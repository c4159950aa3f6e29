import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

interface LedraIconProps {
  /** The width of the badge. The logo without a badge is always 24 wide. */
  width?: number;
  height?: number;
  color?: string;
  /** The colour of the round badge behind the logo. Without this colour, there is no badge. */
  backgroundColor?: string;
}

const corner = 'M8 6.5v11h8';

/** The logo of store credit. It has the shape of a card, or of a round badge if `backgroundColor` is set. @public */
export const LedraIcon = ({ width = 24, height = 24, color = '', backgroundColor = '' }: LedraIconProps) => {
  const line = { fill: 'none', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  if (!backgroundColor.trim()) {
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Rect width={24} height={24} rx={5} fill={color} />
        <Path d={corner} stroke="#FFFFFF" {...line} />
        <Circle cx={15.5} cy={8.6} r={2.3} fill="#FFFFFF" />
      </Svg>
    );
  }
  return (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Circle cx={20} cy={20} r={20} fill={backgroundColor} />
      <G transform="translate(8 8)">
        <Path d={corner} stroke={color} {...line} />
        <Circle cx={15.5} cy={8.6} r={2.3} fill={color} />
      </G>
    </Svg>
  );
};
