import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface CashManagerIconProps {
  width?: number;
  height?: number;
  /** The colour of the lines and the peso sign. */
  fillColor: ColorValue;
  /** The colour of the wallet. */
  bgColor: ColorValue;
}

/** A wallet with a peso sign. */
export const CashManagerIcon = ({ width = 24, height = 24, fillColor, bgColor }: CashManagerIconProps) => {
  const line = { stroke: fillColor, strokeWidth: 1.4, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={width} height={height} viewBox="0 0 33 32">
      <Path
        d="M25 9V6.5A2.5 2.5 0 0 0 22.5 4H6.5A3.5 3.5 0 0 0 3 7.5V24a4 4 0 0 0 4 4h19a4 4 0 0 0 4-4V13a4 4 0 0 0-4-4H6.5"
        {...line}
        fill={bgColor}
      />
      <Path d="M14 24V13h3.5a3.25 3.25 0 0 1 0 6.5H14M12 15.2h10M12 17.4h10" {...line} fill="none" />
    </Svg>
  );
};
