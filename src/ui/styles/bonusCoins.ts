import type { TextStyle, ViewStyle } from 'react-native';
import { BonusCoinSource } from '@/contract/catalog';
import { Pixel } from './pixel';
import { Typography } from './typography';

interface BonusCoinStyles {
  rebateContainer: ViewStyle;
  rebateAmount: TextStyle;
  innerTriangle: ViewStyle;
  outerTriangle: ViewStyle;
  priceTagContainer: ViewStyle;
  triangleContainer: ViewStyle;
  pesoIcon: TextStyle;
}

const triangle = (top: number, right: number, bottom: number, place: ViewStyle = {}): ViewStyle => ({
  borderTopWidth: Pixel(top),
  borderRightWidth: Pixel(right),
  borderBottomWidth: Pixel(bottom),
  ...place,
});

const smallText = (lineHeight: number): TextStyle => ({
  fontSize: Pixel(9),
  lineHeight: Pixel(lineHeight),
  textAlign: 'center',
  textAlignVertical: 'center',
  includeFontPadding: false,
});
const smallAmount = { ...Typography.semiBoldText, letterSpacing: Pixel(0.25) };

const small: BonusCoinStyles = {
  rebateContainer: { height: Pixel(14) },
  rebateAmount: { ...smallAmount, ...smallText(11) },
  innerTriangle: triangle(6, 4.5, 6, { right: Pixel(-2) }),
  outerTriangle: triangle(7.5, 5, 7.5, { right: Pixel(-1) }),
  priceTagContainer: { borderLeftWidth: 0, height: Pixel(14), left: Pixel(-1) },
  triangleContainer: {},
  pesoIcon: smallText(11),
};
const medium: BonusCoinStyles = {
  rebateContainer: { height: Pixel(18) },
  rebateAmount: { ...smallAmount, ...smallText(16) },
  innerTriangle: triangle(7.5, 6, 7.5, { right: Pixel(-1) }),
  outerTriangle: triangle(9, 6.5, 9),
  priceTagContainer: { borderLeftWidth: 0, height: Pixel(18), overflow: 'hidden', left: Pixel(-2) },
  triangleContainer: {},
  pesoIcon: smallText(16),
};
const large: BonusCoinStyles = {
  rebateContainer: { height: Pixel(22) },
  rebateAmount: { ...Typography.boldText, fontSize: Pixel(11), letterSpacing: Pixel(0.75) },
  innerTriangle: triangle(10, 8, 10, { left: Pixel(2) }),
  outerTriangle: triangle(11, 9, 11, { left: Pixel(0) }),
  priceTagContainer: { height: Pixel(22) },
  triangleContainer: { left: Pixel(2) },
  pesoIcon: { fontSize: Pixel(11) },
};

/** The tag with the coins that a product earns, in the size that suits its place. */
export const bonusCoins = ({ option }: { option?: string }): BonusCoinStyles => {
  if (option === BonusCoinSource.BUY_RECOMMENDATIONS) return { ...small };
  return option === BonusCoinSource.ONLINE_SHOPPING ? { ...medium } : { ...large };
};
