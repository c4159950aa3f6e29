import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { TourPictureName } from '@/suppliers/tour/rules/awarenessContent';
import { fixed, PesoSign, StoreFront } from '@/ui/illustrations/scene';
import { useTheme } from '@/ui/theme/themeContext';
import {
  Amount,
  Basket,
  BigPhone,
  Bubble,
  Code,
  Counter,
  corners,
  floor,
  Placed,
  Shelves,
  Sign,
  Staff,
  Ways,
} from './pictureParts';

const Check = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Circle r={12} fill={useTheme().accentBase} />
    <Path
      d="M-5 .5L-1.5 4L5.5 -3.5"
      stroke={fixed.white}
      strokeWidth={3.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </G>
);

const Shop = () => (
  <Placed size={1.9}>
    <StoreFront />
  </Placed>
);

const Found = ({ isFound = false }: { isFound?: boolean }) => {
  const theme = useTheme();
  return (
    <BigPhone>
      <Code x={86} y={45} />
      <Path
        d={corners}
        stroke={isFound ? theme.accentBase : fixed.white}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      {isFound && <Check x={98} y={83} size={0.45} />}
    </BigPhone>
  );
};

const pictures: Readonly<Record<TourPictureName | 'shop' | 'unlocked', () => ReactNode>> = {
  shop: () => (
    <>
      <Shop />
      <Sign x={28} y={floor} />
    </>
  ),
  unlocked: () => (
    <>
      <Shop />
      <Check x={150} y={52} size={1.7} />
    </>
  ),
  door: Shop,
  sign: () => (
    <>
      <Staff x={132} />
      <Counter />
      <Sign x={66} y={151} />
    </>
  ),
  shelf: () => (
    <>
      <Shelves />
      <Basket />
    </>
  ),
  basket: () => (
    <>
      <Shelves />
      <Basket isFull />
    </>
  ),
  question: () => (
    <>
      <Staff x={98} />
      <Counter />
      <Bubble x={48} y={44}>
        <G transform="translate(-9 0) scale(1.6)">
          <PesoSign x={0} y={0} color={fixed.brown} />
        </G>
        <Path
          d="M10 -6A5 5 0 1 1 16 -1V3M16 9V9.3"
          stroke={fixed.brown}
          strokeWidth={3.5}
          strokeLinecap="round"
          fill="none"
        />
      </Bubble>
    </>
  ),
  answer: () => (
    <>
      <Staff x={98} />
      <Counter />
      <Bubble x={48} y={44} isChosen>
        <Code x={-15} y={-15} size={1.25} />
      </Bubble>
      <Bubble x={150} y={44}>
        <G transform="scale(1.8)">
          <PesoSign x={0} y={0} color={fixed.edge} />
        </G>
      </Bubble>
    </>
  ),
  scanner: () => <Found />,
  codeFound: () => <Found isFound />,
  keys: () => (
    <BigPhone>
      <Amount digits={0} />
    </BigPhone>
  ),
  amount: () => (
    <BigPhone>
      <Amount digits={4} />
    </BigPhone>
  ),
  ways: () => (
    <BigPhone>
      <Ways />
    </BigPhone>
  ),
  wayChosen: () => (
    <BigPhone>
      <Ways isChosen />
    </BigPhone>
  ),
  paid: () => (
    <BigPhone>
      <Check x={98} y={52} size={1} />
      <Path d="M86 74H110M90 81H106" stroke={fixed.edge} strokeWidth={3} strokeLinecap="round" />
    </BigPhone>
  ),
};

interface TourPictureProps {
  name: keyof typeof pictures;
  /** The height of the strip of floor at the bottom of the picture. The picture is 196 units wide. */
  foot?: number;
}

/** Fills its parent. The floor of the picture is at the parent's lower edge. */
export const TourPicture = ({ name, foot = 66 }: TourPictureProps) => {
  const theme = useTheme();
  const Picture = pictures[name];
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 196 ${floor + foot}`}
        preserveAspectRatio="xMidYMax meet"
        fill="none"
      >
        <Rect x={-200} y={-600} width={600} height={floor + 600} fill={theme.iconLightBG} />
        <Rect x={-200} y={floor} width={600} height={200} fill={theme.warningLight} />
        <Picture />
      </Svg>
    </View>
  );
};
