import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { ClipShape } from './ClipShape';

export interface DrawingProps {
  width?: number;
  height?: number;
  iconStyle?: ViewStyle;
}

/** Shades that stay the same in every theme. */
export const fixed = { white: '#FFFFFF', goldShade: '#E0921A', brown: '#6E3900', paper: '#EFEBF0', edge: '#C5BFCA' };

/** The white signs of badges. Each is drawn around the point 0, 0. */
export const signs = {
  check: 'M-6.5 .5L-2 5L6.5 -4.5',
  cross: 'M-4.5 -4.5L4.5 4.5M4.5 -4.5L-4.5 4.5',
  minus: 'M-7 0H7',
  alert: 'M0 -7V1M0 6.8V7',
  dots: 'M-6.5 0H-6.4M0 0H.1M6.5 0H6.6',
};

/** The peso sign, drawn around the point `x`, `y`. */
export const PesoSign = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <Path
    d="M-3 6.5V-6H1A4 4 0 0 1 1 2H-3M-6 -3.4H6.5M-6 -.6H6.5"
    transform={`translate(${x} ${y})`}
    stroke={color}
    strokeWidth={1.9}
  />
);

interface Badge {
  x: number;
  y: number;
  color: string;
  sign: keyof typeof signs;
}

const badgeRadius = 15;
const gap = 19;

/**
 * The whole picture except a round hole for the badge. The hole is larger than the badge, so there is a gap around the
 * badge.
 */
const around = ({ x, y }: Badge) =>
  `M0 0H196V124H0ZM${x + gap} ${y}A${gap} ${gap} 0 1 0 ${x - gap} ${y}A${gap} ${gap} 0 1 0 ${x + gap} ${y}Z`;

interface SceneProps extends DrawingProps {
  badge?: Badge;
  viewBox?: string;
  children: ReactNode;
}

/** The frame of all illustrations: the disc behind the drawing, and the line under it. */
export const Scene = ({ width = 196, height = 124, iconStyle, viewBox, badge, children }: SceneProps) => {
  const theme = useTheme();
  const hole = badge && `badge-${badge.x}-${badge.y}`;
  return (
    <Svg width={width} height={height} viewBox={viewBox ?? '0 0 196 124'} fill="none" style={[iconStyle]}>
      {hole && (
        <ClipShape id={hole}>
          <Path d={badge && around(badge)} />
        </ClipShape>
      )}
      <G clipPath={hole && `url(#${hole})`}>
        <Circle cx={98} cy={60} r={52} fill={theme.iconLightBG} />
        {children}
      </G>
      {badge && (
        <G transform={`translate(${badge.x} ${badge.y})`}>
          <Circle r={badgeRadius} fill={badge.color} />
          <Path
            d={signs[badge.sign]}
            stroke={fixed.white}
            strokeWidth={4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      )}
      <Path d="M14 113.5H182" stroke={theme.iconShadow} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
};

/** Short lines beside the disc, as a sign of joy. */
export const Sparks = () => (
  <Path d="M140 31L145.5 22M149.5 40.5L159 37.5" stroke={useTheme().accentText} strokeWidth={4} strokeLinecap="round" />
);

/** A phone in the middle. Its children are drawn on its screen, whose centre is at 98, 60. */
export const Phone = ({ children }: { children?: ReactNode }) => (
  <>
    <Rect x={72} y={18} width={52} height={94} rx={8} fill={fixed.white} stroke={fixed.edge} strokeWidth={2} />
    <Rect x={79} y={28} width={38} height={63} rx={3} fill={fixed.paper} />
    <Path d="M93 102H103" stroke="#8B8296" strokeWidth={3} strokeLinecap="round" />
    {children}
  </>
);

/** A closed parcel, seen from a corner. */
export const Parcel = () => {
  const theme = useTheme();
  return (
    <>
      <Path d="M64 50L98 64V112L64 97Z" fill="#F0B24A" />
      <Path d="M132 50L98 64V112L132 97Z" fill="#D48F27" />
      <Path d="M64 50L98 36L132 50L98 64Z" fill={theme.warningLight} />
      <Path d="M72 46.7L80 43.4L114 57.4V70L106 66.5V60.7Z" fill={theme.primaryBase} />
    </>
  );
};

const awning = [0, 1, 2, 3, 4].map((stripe) => {
  const top = -30 + 12 * stripe;
  const bottom = -38 + 15.2 * stripe;
  return `M${top} 34H${top + 12}L${bottom + 15.2} 54A7.6 7.6 0 0 1 ${bottom} 54Z`;
});

/** The front of a neighbourhood store. It stands on the line at the bottom of a `Scene`. */
export const StoreFront = ({ x = 98 }: { x?: number }) => {
  const theme = useTheme();
  return (
    <G transform={`translate(${x} 0)`}>
      <Rect x={-32} y={52} width={64} height={60} fill={theme.warningBase} />
      <Rect x={-25} y={70} width={28} height={22} rx={2} fill={fixed.white} />
      <Path d="M9 112V73A3 3 0 0 1 12 70H23A3 3 0 0 1 26 73V112Z" fill={fixed.brown} />
      {awning.map((stripe, index) => (
        <Path key={stripe} d={stripe} fill={index % 2 ? fixed.white : theme.primaryBase} />
      ))}
    </G>
  );
};

/** A stack of gold coins. It stands on the line at the bottom of a `Scene`. */
export const CoinStack = ({ x, count }: { x: number; count: number }) => {
  const theme = useTheme();
  return Array.from({ length: count }, (_, place) => (
    <Rect
      key={place}
      x={x - 13}
      y={104 - 8 * place}
      width={26}
      height={8}
      rx={3}
      fill={place % 2 ? theme.warningLight : theme.warningBase}
      stroke={fixed.goldShade}
      strokeWidth={1.5}
    />
  ));
};

interface PersonProps {
  x: number;
  skin: string;
  shirt: string;
  /** The hair or a cap, drawn around the centre of the head. */
  children: ReactNode;
}

/** A person, seen from the chest up. */
export const Person = ({ x, skin, shirt, children }: PersonProps) => (
  <G transform={`translate(${x} 0)`}>
    <Path d="M-25 112V106A18 18 0 0 1 -7 88H7A18 18 0 0 1 25 106V112Z" fill={shirt} />
    <Path d="M-6 78H6V89A6 6 0 0 1 -6 89Z" fill={skin} />
    <G transform="translate(0 67)">
      <Circle r={16} fill={skin} />
      <Path d="M-5 0V1M5 0V1" stroke={fixed.brown} strokeWidth={3} strokeLinecap="round" />
      <Path d="M-4 7Q0 10 4 7" stroke={fixed.brown} strokeWidth={2} strokeLinecap="round" />
      {children}
    </G>
  </G>
);

interface PromoTicketProps {
  x: number;
  y: number;
  scale?: number;
}

/** A ticket that stands for a promo, drawn around the point `x`, `y`. */
export const PromoTicket = ({ x, y, scale = 1 }: PromoTicketProps) => {
  const theme = useTheme();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path
        d="M-23 -15H23A3 3 0 0 1 26 -12V-5A5 5 0 0 0 26 5V12A3 3 0 0 1 23 15H-23A3 3 0 0 1 -26 12V5A5 5 0 0 0 -26 -5V-12A3 3 0 0 1 -23 -15Z"
        fill={theme.primaryBase}
      />
      <Path
        d="M0 -9L2.6 -3.6L8.5 -2.8L4.2 1.3L5.3 7.2L0 4.4L-5.3 7.2L-4.2 1.3L-8.5 -2.8L-2.6 -3.6Z"
        fill={fixed.white}
      />
    </G>
  );
};
