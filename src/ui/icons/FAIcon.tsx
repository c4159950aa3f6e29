import { type ComponentProps, memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { iconNames } from '@/contract/names/iconNames';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { aliases, glyphs, solidGlyphs } from './glyphs';
import { type IconFamily, type IconReference, iconFamilies } from './iconFamilies';

export interface FAIconProps extends Omit<ComponentProps<typeof Svg>, 'color' | 'style'> {
  icon?: IconReference;
  size?: number;
  color?: ColorValue;
  /** The colour of the mark on a filled icon. */
  secondaryColor?: ColorValue;
  iconId?: string;
  /**
   * With `iconFamilies.fAS`, some icons are filled. For example, the home tab's icon is filled while the tab is open.
   */
  iconType?: IconFamily;
  style?: StyleProp<ViewStyle>;
}

const stroke = { fill: 'none', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The icon keeps its size beside a long text. The text wraps instead. */
const unshrunk = { flexShrink: 0 };

const lineOf = (name: string) => {
  const line = (glyphs as Readonly<Record<string, string>>)[name];
  if (!line && __DEV__) console.warn(`There is no icon "${name}"`);
  return line ?? glyphs.circle;
};

/** Draws an icon by its name in `iconNames`. */
export const FAIcon = memo(
  ({
    icon = iconNames.ARROW_RIGHT,
    size = 15,
    color,
    secondaryColor,
    iconId,
    iconType,
    style,
    ...others
  }: FAIconProps) => {
    const theme = useTheme();
    const [family, asked] = typeof icon === 'string' ? [iconType, icon] : icon;
    const name = aliases[asked] ?? asked;
    const solid = family === iconFamilies.fAS ? solidGlyphs[name] : undefined;
    const paint = color || theme.colorBGTextMid;
    return (
      <Svg
        width={size}
        height={size}
        viewBox="0 0 24 24"
        style={StyleSheet.flatten([unshrunk, style]) as never}
        {...others}
        {...getID(iconId)}
      >
        <Path d={solid?.shape ?? lineOf(name)} {...stroke} stroke={paint} {...(solid && { fill: paint })} />
        {solid?.mark ? <Path d={solid.mark} {...stroke} stroke={secondaryColor || theme.colorBGTextHigh} /> : null}
      </Svg>
    );
  },
);
