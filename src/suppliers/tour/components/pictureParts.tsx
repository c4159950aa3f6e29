import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { fixed, Person, PesoSign, Phone } from '@/ui/illustrations/scene';
import { useTheme } from '@/ui/theme/themeContext';

/** The y position of the floor, on which the people and things in a picture stand. */
export const floor = 196;

interface PlacedProps {
  /** Where the middle of the `children` is placed. By default, it is the middle of the picture, at x = 98. */
  x?: number;
  y?: number;
  size: number;
  children: ReactNode;
}

export const Placed = ({ x = 98, y = floor, size, children }: PlacedProps) => (
  <G transform={`translate(${x - 98 * size} ${y - 112 * size}) scale(${size})`}>{children}</G>
);

/** A QR code in a square. If `size` is 1, the square is 24 units wide. */
export const Code = ({ x, y, size = 1 }: { x: number; y: number; size?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Path
      d="M3 3H9V9H3ZM15 3H21V9H15ZM3 15H9V21H3Z"
      stroke={fixed.brown}
      strokeWidth={2.5}
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M14.5 14.5H17M20 14.5H21.5M14.5 18H19M14.5 21.5H16.5M19.5 21.5H21.5"
      stroke={fixed.brown}
      strokeWidth={2.5}
    />
  </G>
);

/** A sign with a QR code, as it stands on a shop's counter. */
export const Sign = ({ x, y }: { x: number; y: number }) => {
  const theme = useTheme();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="M-14 0L-10 -12H10L14 0Z" fill={fixed.brown} />
      <Rect
        x={-24}
        y={-66}
        width={48}
        height={56}
        rx={6}
        fill={fixed.white}
        stroke={theme.primaryBase}
        strokeWidth={5}
      />
      <Code x={-18} y={-56} size={1.5} />
    </G>
  );
};

export const Counter = () => {
  const theme = useTheme();
  return (
    <>
      <Rect x={-200} y={150} width={600} height={12} fill={theme.warningBase} />
      <Rect x={-200} y={162} width={600} height={300} fill={fixed.goldShade} />
    </>
  );
};

export const Staff = ({ x }: { x: number }) => {
  const theme = useTheme();
  return (
    <Placed x={x} y={172} size={1.35}>
      <Person x={98} skin="#C98A5E" shirt={theme.accentBase}>
        <Path d="M-17 -3A17 17 0 0 1 17 -3H24A3 3 0 0 1 24 1H-17Z" fill={theme.primaryBase} />
      </Person>
    </Placed>
  );
};

const goods = [
  ['#1F6FB2', 0],
  ['#B23A48', 1],
  ['#2F7D4F', 2],
  ['#F5B324', 3],
  ['#7A4EA3', 4],
  ['#2B7F8C', 5],
] as const;

export const Basket = ({ isFull = false }: { isFull?: boolean }) => {
  const theme = useTheme();
  return (
    <G transform={`translate(98 ${floor})`}>
      {isFull &&
        goods.map(([color, place]) => (
          <Rect key={place} x={-44 + place * 15} y={-82 + (place % 3) * 9} width={13} height={50} rx={3} fill={color} />
        ))}
      <Path d="M-36 -48A36 44 0 0 1 36 -48" stroke={fixed.brown} strokeWidth={6} fill="none" />
      <Path d="M-54 -50H54L44 0H-44Z" fill={theme.primaryBase} />
      <Path
        d="M-34 -38L-30 -10M-11 -38L-10 -10M11 -38L10 -10M34 -38L30 -10"
        stroke={fixed.white}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </G>
  );
};

export const Shelves = () =>
  [18, 62].map((top) => (
    <G key={top} transform={`translate(0 ${top})`}>
      {goods.map(([color, place]) => (
        <Rect key={place} x={12 + place * 30} y={place % 2} width={20} height={28} rx={3} fill={color} opacity={0.85} />
      ))}
      <Rect x={-200} y={29} width={600} height={6} fill={fixed.goldShade} />
    </G>
  ));

export const Bubble = ({
  x,
  y,
  isChosen = false,
  children,
}: {
  x: number;
  y: number;
  isChosen?: boolean;
  children: ReactNode;
}) => {
  const theme = useTheme();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect
        x={-30}
        y={-24}
        width={60}
        height={48}
        rx={12}
        fill={fixed.white}
        stroke={isChosen ? theme.accentBase : fixed.edge}
        strokeWidth={isChosen ? 5 : 2}
      />
      {children}
    </G>
  );
};

export const BigPhone = ({ children }: { children: ReactNode }) => (
  <Placed size={1.9}>
    <Phone>{children}</Phone>
  </Placed>
);

export const corners = 'M84 46V40H90M106 40H112V46M84 68V74H90M106 74H112V68';

export const Amount = ({ digits }: { digits: number }) => {
  const theme = useTheme();
  return (
    <>
      <Rect x={82} y={32} width={32} height={13} rx={3} fill={fixed.white} />
      <G transform="translate(88 38.5) scale(.5)">
        <PesoSign x={0} y={0} color={theme.primaryBase} />
      </G>
      {Array.from({ length: digits }, (_, place) => (
        <Rect key={place} x={94 + place * 4.5} y={35.5} width={3} height={6} rx={1} fill={fixed.brown} />
      ))}
      {Array.from({ length: 12 }, (_, key) => (
        <Rect
          key={key}
          x={83 + (key % 3) * 10.5}
          y={49 + Math.floor(key / 3) * 10}
          width={9}
          height={8}
          rx={2}
          fill={fixed.white}
        />
      ))}
    </>
  );
};

export const Ways = ({ isChosen = false }: { isChosen?: boolean }) => {
  const theme = useTheme();
  return (
    <>
      <Rect
        x={81}
        y={32}
        width={34}
        height={16}
        rx={3}
        fill={fixed.white}
        stroke={isChosen ? theme.primaryBase : fixed.edge}
      />
      <Rect x={84} y={35.5} width={9} height={9} rx={2} fill={theme.qrPhCodeBackground} />
      <Path d="M87 37.5V42.5H90.5" stroke={fixed.white} strokeWidth={1.4} fill="none" />
      <Circle cx={109} cy={40} r={3} fill={isChosen ? theme.primaryBase : fixed.white} stroke={fixed.edge} />
      <Rect x={81} y={52} width={34} height={16} rx={3} fill={fixed.white} stroke={fixed.edge} />
      <Rect x={84} y={55.5} width={9} height={9} rx={2} fill={theme.warningBase} />
      <Path d="M89.5 58.5H93V61.5H89.5A1.5 1.5 0 0 1 89.5 58.5Z" fill={fixed.white} />
      <Circle cx={109} cy={60} r={3} fill={fixed.white} stroke={fixed.edge} />
    </>
  );
};
