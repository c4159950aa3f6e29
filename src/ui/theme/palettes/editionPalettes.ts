import type { Palette } from '@/ui/theme/palette';
import { defaultDark } from './defaultDark';
import { defaultLight } from './defaultLight';

/** The shades of one colour that a theme needs. */
interface Family {
  /** For buttons with white text, and for text on the page. */
  base: string;
  /** For text on cards and on tinted backgrounds. */
  words: string;
  pressed: string;
  /** `faint` and `tint` are for backgrounds. `faint` is the weaker colour. */
  faint: string;
  tint: string;
  /** For the light background of icons, in dark themes too. */
  pale: string;
}

/** A theme in which another colour replaces the orange. */
const paint = (theme_name: string, theme: Palette, { base, words, pressed, faint, tint, pale }: Family): Palette => ({
  ...theme,
  theme_name,
  primary: base,
  primaryBase: base,
  primaryDefault: base,
  primaryBGColor: base,
  headerButton: base,
  lightBGHighlight: base,
  reversePrimaryBg: base,
  vantiroHeader: base,
  unreadMessageBubble: base,
  viewMoreMerchantsTintColor: base,
  ruleProgressBarColor: base,
  termsPositiveButtonBackground: base,
  reasonsToBeliveDotStyleColor: base,
  reasonsToBelivePrimaryButtonBackgroundColor: base,
  reasonsToBeliveSecondaryButtonTextColor: base,
  textPrimary: words,
  primaryLight: words,
  newHeaderButtonColor: words,
  primaryDark: pressed,
  coralBG: pressed,
  primaryBG2Color: faint,
  primaryBG: tint,
  primaryBG3Color: tint,
  primaryBG4Color: tint,
  iconLightBG: pale,
  iconPrimaryBG: pale,
  lightBGFocus: pale,
  lightBGSelected: pale,
  primaryLight2: pale,
});

export const keyAccounts = paint('Zentaro Halvo', defaultDark, {
  base: '#1675E0',
  words: '#79B1F3',
  pressed: '#1256A5',
  faint: '#010408',
  tint: '#091726',
  pale: '#E5F0FC',
});

export const mesavo = paint('Mesavo', defaultLight, {
  base: '#9B620B',
  words: '#895A15',
  pressed: '#764F13',
  faint: '#FFF6E8',
  tint: '#FFEFD9',
  pale: '#FBEDD7',
});

export const brivo = paint('Brivo', defaultDark, {
  base: '#8C57E9',
  words: '#BCA0EE',
  pressed: '#6826DC',
  faint: '#070112',
  tint: '#1C0E33',
  pale: '#F2ECFE',
});

export const yumbraLight = paint('Yumbra', defaultLight, {
  base: '#D41373',
  words: '#BB206D',
  pressed: '#A8115C',
  faint: '#FFF4FA',
  tint: '#FDEDF5',
  pale: '#FFE9F4',
});

export const yumbraDark = paint('Yumbra', defaultDark, {
  base: '#DA2B83',
  words: '#ED91BF',
  pressed: '#A8115C',
  faint: '#090205',
  tint: '#2B0A1A',
  pale: '#FFE9F4',
});

export const nuro = paint('Nuro', defaultLight, {
  base: '#4463E3',
  words: '#2A52EE',
  pressed: '#1A42E0',
  faint: '#F4F7FF',
  tint: '#EDF1FD',
  pale: '#EBEEFE',
});
