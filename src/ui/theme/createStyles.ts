import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Palette } from './palette';
import { useTheme } from './themeContext';

/**
 * The styles of a component as a hook of its own, built once for each theme. It stands at the foot of the file:
 *   const useStyles = createStyles((theme) => ({ title: { ...Typography.boldText, color: theme.textHigh } }));
 */
export const createStyles = <const T extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  build: (theme: Palette) => T,
) => {
  const sheets = new WeakMap<Palette, T>();
  return (): T => {
    const theme = useTheme();
    const sheet = sheets.get(theme) ?? StyleSheet.create(build(theme));
    sheets.set(theme, sheet);
    return sheet;
  };
};
