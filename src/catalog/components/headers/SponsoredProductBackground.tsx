import { useId } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { Definitions } from '@/ui/illustrations/ClipShape';

interface SponsoredProductBackgroundProps {
  width?: DimensionValue;
  height?: DimensionValue;
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
}

const gold = '#F2D192';
const glows = [
  { x: 100, y: 80, r: 90 },
  { x: 265, y: 95, r: 110 },
];

/** A golden background for products that a supplier pays to promote. */
export const SponsoredProductBackground = ({
  width = 360,
  height = 170,
  visible = true,
  style,
}: SponsoredProductBackgroundProps) => {
  // Each drawing needs its own id, because in a browser the ids of all drawings on a page must differ.
  const id = useId().replace(/\W/g, '');
  if (!visible) return null;
  return (
    <View style={[{ width, height, overflow: 'hidden' }, style]} aria-hidden>
      <Svg width="100%" height="100%" viewBox="0 0 360 170" preserveAspectRatio="xMinYMin slice">
        <Definitions>
          {glows.map(({ x, y, r }, index) => (
            <RadialGradient key={x} id={`${id}${index}`} gradientUnits="userSpaceOnUse" cx={x} cy={y} r={r}>
              <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.6} />
              <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
            </RadialGradient>
          ))}
          <LinearGradient id={`${id}band`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={gold} stopOpacity={1} />
            <Stop offset="1" stopColor={gold} stopOpacity={0} />
          </LinearGradient>
        </Definitions>
        <Rect width={360} height={170} fill={gold} />
        {glows.map(({ x }, index) => (
          <Rect key={x} width={360} height={170} fill={`url(#${id}${index})`} />
        ))}
        <Rect width={360} height={40} fill={`url(#${id}band)`} />
      </Svg>
    </View>
  );
};
