import { type ComponentProps, memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { iconNames } from '@/contract/iconNames';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { glyphs, solidGlyphs } from './glyphs';
import { type IconFamily, type IconReference, iconFamilies } from './iconFamilies';

export interface FAIconProps extends Omit<ComponentProps<typeof Svg>, 'color' | 'style'> {
  icon?: IconReference;
  size?: number;
  color?: ColorValue;
  iconId?: string;
  /** `iconFamilies.fAS` fills an icon that has a filled form, as the house of the open tab. */
  iconType?: IconFamily;
  style?: StyleProp<ViewStyle>;
}

const strokeWidth = 1.75;
const unknown: string = glyphs.circle;

const pathOf = (name: string) => {
  const path = (glyphs as Readonly<Record<string, string>>)[name];
  if (path === undefined && __DEV__) console.warn(`There is no icon "${name}"`);
  return path ?? unknown;
};

/** An icon by its name of `iconNames`. */
export const FAIcon = memo(
  ({ icon = iconNames.ARROW_RIGHT, size = 15, color, iconId, iconType, style, ...others }: FAIconProps) => {
    const theme = useTheme();
    const [family, name] = typeof icon === 'string' ? [iconType, icon] : icon;
    const shape = family === iconFamilies.fAS ? solidGlyphs[name] : undefined;
    const paint = color || theme.colorBGTextMid;
    return (
      <Svg
        width={size}
        height={size}
        viewBox="0 0 24 24"
        fill="none"
        style={StyleSheet.flatten(style) as never}
        {...others}
        {...getID(iconId)}
      >
        <Path
          d={shape ?? pathOf(name)}
          fill={shape ? paint : 'none'}
          fillRule="evenodd"
          stroke={paint}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  },
);
