import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { iconNames } from '@/contract/names/iconNames';
import { type LedraIconKey, ledraIcons } from '@/credit/rules/ledraIcons';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

interface Glyph {
  icon: string;
  size?: number;
  color: keyof Palette;
  /** True if the icon turns grey while the store's credit is locked. */
  canLock?: boolean;
  style?: StyleProp<ViewStyle>;
}

const glyphs: Readonly<Partial<Record<LedraIconKey, Glyph>>> = {
  [ledraIcons.CART]: {
    icon: iconNames.CART_SHOPPING,
    size: 12,
    color: 'primaryDefault',
    canLock: true,
    style: { marginRight: 4 },
  },
  [ledraIcons.MOBILE]: {
    icon: iconNames.MOBILE_SCREEN,
    size: 10,
    color: 'primaryDefault',
    canLock: true,
    style: { marginRight: 4 },
  },
  [ledraIcons.LOCK]: {
    icon: iconNames.LOCK,
    color: 'textDisabledNew',
    style: { marginTop: 4, marginRight: 8 },
  },
  [ledraIcons.CALENDAR]: { icon: iconNames.CALENDAR, size: 16, color: 'primaryBase' },
  [ledraIcons.PESO_SIGN]: { icon: iconNames.PESO_SIGN, size: 16, color: 'primaryBase' },
  [ledraIcons.ERROR]: { icon: iconNames.CIRCLE_XMARK, size: 64, color: 'negativeText' },
  [ledraIcons.SUCCESS]: { icon: iconNames.CIRCLE_CHECK, size: 64, color: 'positiveText' },
  [ledraIcons.BANK]: {
    icon: iconNames.BUILDING_COLUMNS,
    size: 17,
    color: 'primaryBase',
    style: { marginBottom: 4 },
  },
  [ledraIcons.PHONE]: { icon: iconNames.PHONE, size: 16, color: 'primaryDefault' },
  [ledraIcons.CREDIT_CARD]: { icon: iconNames.CREDIT_CARD, size: 18, color: 'primaryDefault' },
};

/** Icons that the app's icon font doesn't have, drawn in a box of 24 by 25. */
const drawings: Readonly<Partial<Record<LedraIconKey, readonly string[]>>> = {
  [ledraIcons.QUESTION_MARK]: [
    'M12 4a5 5 0 0 0-5 5h2.6a2.4 2.4 0 1 1 3.7 2c-1.5 1-2.6 2-2.6 4.2v.6h2.6v-.4c0-1.1.6-1.6 1.7-2.4A5 5 0 0 0 12 4ZM10.5 18h3v3h-3Z',
  ],
  [ledraIcons.QUOTE_LEFT]: [
    'M10 6C6.5 7.5 4 10.5 4 14.5V19h6.5v-6.5H7.5c0-2 1.2-3.5 3.2-4.5Z',
    'M20 6c-3.5 1.5-6 4.5-6 8.5V19h6.5v-6.5h-3c0-2 1.2-3.5 3.2-4.5Z',
  ],
};

interface MyLedraIconsProps {
  iconName?: LedraIconKey;
  isLocked?: boolean;
}

/** An icon for the pages about store credit. */
export const MyLedraIcons = ({ iconName = ledraIcons.CART, isLocked = false }: MyLedraIconsProps) => {
  const theme = useTheme();
  const drawing = drawings[iconName];
  if (drawing) {
    return (
      <Svg width={24} height={25} viewBox="0 0 24 25">
        {drawing.map((path) => (
          <Path key={path} d={path} fill={theme.primaryDefault} />
        ))}
      </Svg>
    );
  }
  const glyph = glyphs[iconName];
  if (!glyph) return null;
  const { icon, size = 15, color, canLock, style } = glyph;
  const paint = theme[canLock && isLocked ? 'textDisabledNew' : color];
  return <FAIcon icon={icon} size={size} color={paint as string} style={style} />;
};
