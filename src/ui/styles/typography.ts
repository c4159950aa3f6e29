import type { TextStyle } from 'react-native';
import { fontFamily } from '@/platform/views/fonts';
import { Colors } from './colors';

const smallFontSize = 10;
const baseFontSize = 12;
const largeFontSize = 14;
const largerFontSize = 16;
const headerFontSize = 18;
const largeHeaderFontSize = 20;
const largerHeaderFontSize = 23;

const style = <S extends TextStyle>(record: S): S => record;

const regularText = style({
  fontSize: baseFontSize,
  color: Colors.whitePalette.white as string,
  fontFamily: fontFamily('Poppins-Regular'),
});
const ligthText = { ...regularText, fontFamily: fontFamily('Poppins-Light') };
const mediumText = { ...regularText, fontFamily: fontFamily('Poppins-Medium') };
const semiBoldText = { ...regularText, fontFamily: fontFamily('Poppins-SemiBold') };
const boldText = { ...regularText, fontFamily: fontFamily('Poppins-Bold') };

export const Typography = {
  smallFontSize,
  baseFontSize,
  largeFontSize,
  largerFontSize,
  headerFontSize,
  largeHeaderFontSize,
  largerHeaderFontSize,
  regularText,
  ligthText,
  mediumText,
  semiBoldText,
  boldText,
  boldItalicText: style({ ...boldText, fontWeight: '700', fontStyle: 'italic' }),
  tight: style({ marginTop: -3, marginBottom: -2 }),
  screenHeaderText: style({ ...semiBoldText, fontSize: headerFontSize, textAlign: 'center' }),
  screenHeaderBoldText: style({ ...boldText, flex: 1, fontSize: largeHeaderFontSize, textAlign: 'center' }),
  screenLightHeaderText: style({ ...regularText, flex: 1, fontSize: largeHeaderFontSize, textAlign: 'center' }),
  sectionHeaderText: { ...boldText, fontSize: largeFontSize, color: Colors.offWhite as string },
  titleText: { ...semiBoldText, fontSize: largeFontSize },
  descriptionText: { ...regularText, color: Colors.offWhite as string },
  imageText: style({ ...semiBoldText, textAlign: 'center' }),
  priceText: { ...semiBoldText, color: Colors.bluePalette.tiffanyBlue2 as string },
  priceTextBold: { ...boldText, fontSize: 14, color: Colors.bluePalette.tiffanyBlue2 as string },
  orderMore: { ...boldText, fontSize: largerFontSize, color: Colors.orangePalette.chineseOrange as string },
};

/** The app's text sizes with their line heights. Use these values, unless a text needs a special size. */
export const TextSize = {
  page: { fontSize: 24, lineHeight: 34 },
  header: { fontSize: 20, lineHeight: 32 },
  title: { fontSize: 17, lineHeight: 28 },
  lead: { fontSize: 15, lineHeight: 24 },
  text: { fontSize: 13, lineHeight: 22 },
  row: { fontSize: 13, lineHeight: 18 },
  note: { fontSize: 11, lineHeight: 16 },
} as const;
