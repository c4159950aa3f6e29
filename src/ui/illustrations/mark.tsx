import { type ReactNode, useId } from 'react';
import Svg, { Circle, G } from 'react-native-svg';
import { ClipShape } from './ClipShape';
import type { DrawingProps } from './scene';

interface MarkProps extends DrawingProps {
  viewBox: string;
  children: ReactNode;
}

/** A small drawing without a background, for use beside text. */
export const Mark = ({ width, height, iconStyle, viewBox, children }: MarkProps) => (
  <Svg width={width} height={height} viewBox={viewBox} fill="none" style={[iconStyle]}>
    {children}
  </Svg>
);

/** A drawing on a coloured disc, such as the one beside each advantage of store credit. */
export const Medallion = ({
  width = 100,
  height = 100,
  iconStyle,
  ground,
  children,
}: DrawingProps & { ground: string; children: ReactNode }) => {
  const disc = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 100 100" fill="none" style={[iconStyle]}>
      <ClipShape id={disc}>
        <Circle cx={50} cy={50} r={50} />
      </ClipShape>
      <G clipPath={`url(#${disc})`}>
        <Circle cx={50} cy={50} r={50} fill={ground} opacity={0.5} />
        {children}
      </G>
    </Svg>
  );
};
