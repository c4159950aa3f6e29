import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Palette } from './palette';
import { useTheme } from './themeContext';

type Styles<T> = { [K in keyof T]: ViewStyle | TextStyle | ImageStyle };
export type StyleBuilder<T> = (theme: Palette) => T;

const sheets = new WeakMap<StyleBuilder<unknown>, WeakMap<Palette, unknown>>();

/** The styles that `build` makes of the theme, built once for each. New components take `createStyles`. */
export const useStyles = <T extends Styles<T>>(build: StyleBuilder<T>): T => {
  const theme = useTheme();
  const byTheme = sheets.get(build) ?? new WeakMap<Palette, unknown>();
  sheets.set(build, byTheme);
  const sheet = (byTheme.get(theme) as T | undefined) ?? StyleSheet.create(build(theme));
  byTheme.set(theme, sheet);
  return sheet;
};
