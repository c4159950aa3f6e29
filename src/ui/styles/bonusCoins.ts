import type { TextStyle, ViewStyle } from 'react-native';
import { BonusCoinSource } from '@/contract/catalog';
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
  borderTopWidth: top,
  borderRightWidth: right,
  borderBottomWidth: bottom,
  ...place,
});

const smallText = (lineHeight: number): TextStyle => ({
  fontSize: 9,
  lineHeight,
  textAlign: 'center',
  textAlignVertical: 'center',
  includeFontPadding: false,
});
const smallAmount = { ...Typography.semiBoldText, letterSpacing: 0.25 };

const small: BonusCoinStyles = {
  rebateContainer: { height: 14 },
  rebateAmount: { ...smallAmount, ...smallText(11) },
  innerTriangle: triangle(6, 4.5, 6, { right: -2 }),
  outerTriangle: triangle(7.5, 5, 7.5, { right: -1 }),
  priceTagContainer: { borderLeftWidth: 0, height: 14, left: -1 },
  triangleContainer: {},
  pesoIcon: smallText(11),
};
const medium: BonusCoinStyles = {
  rebateContainer: { height: 18 },
  rebateAmount: { ...smallAmount, ...smallText(16) },
  innerTriangle: triangle(7.5, 6, 7.5, { right: -1 }),
  outerTriangle: triangle(9, 6.5, 9),
  priceTagContainer: { borderLeftWidth: 0, height: 18, overflow: 'hidden', left: -2 },
  triangleContainer: {},
  pesoIcon: smallText(16),
};
const large: BonusCoinStyles = {
  rebateContainer: { height: 22 },
  rebateAmount: { ...Typography.boldText, fontSize: 11, letterSpacing: 0.75 },
  innerTriangle: triangle(10, 8, 10, { left: 2 }),
  outerTriangle: triangle(11, 9, 11, { left: 0 }),
  priceTagContainer: { height: 22 },
  triangleContainer: { left: 2 },
  pesoIcon: { fontSize: 11 },
};

/**
 * The style of the tag that shows how many coins a product earns. The size depends on the part of the app that shows
 * the product.
 */
export const bonusCoins = ({ option }: { option?: string }): BonusCoinStyles => {
  if (option === BonusCoinSource.BUY_RECOMMENDATIONS) return { ...small };
  return option === BonusCoinSource.ONLINE_SHOPPING ? { ...medium } : { ...large };
};
