import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { whenIdle } from '@/platform/device/idle';
import type { Palette } from './palette';
import { useTheme } from './themeContext';

/**
 * Styles that aren't created yet. `writeSome` creates them while the browser has nothing to do, because this takes
 * long.
 */
const unseen: ((theme: Palette) => object)[] = [];
let shownTheme: Palette | undefined;
let isWriting = false;
const writeSome = () => {
  const end = performance.now() + 4;
  // `Object.values` reads the styles. A style is created when it is read.
  while (unseen.length && performance.now() < end) Object.values(unseen.shift()!(shownTheme!));
  isWriting = unseen.length > 0;
  if (isWriting) whenIdle(writeSome);
};

/** Creates each style when it is first used, because many styles are never needed. */
const whenUsed = <T extends object>(styles: T): T => {
  const sheet = {} as T;
  for (const name of Object.keys(styles) as (keyof T)[]) {
    Object.defineProperty(sheet, name, {
      configurable: true,
      enumerable: true,
      get() {
        const value = StyleSheet.create({ own: styles[name] as ViewStyle }).own;
        Object.defineProperty(sheet, name, { value });
        return value;
      },
    });
  }
  return sheet;
};

/**
 * Gives a hook with the styles of a component. They are built once for each theme. Put it at the bottom of the file:
 *   const useStyles = createStyles((theme) => ({ title: { ...Typography.boldText, color: theme.textHigh } }));
 */
export const createStyles = <const T extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  build: (theme: Palette) => T,
) => {
  const sheets = new WeakMap<Palette, T>();
  const sheetOf = (theme: Palette) => {
    const sheet = sheets.get(theme) ?? whenUsed(build(theme));
    sheets.set(theme, sheet);
    return sheet;
  };
  unseen.push(sheetOf);
  if (shownTheme && !isWriting) {
    isWriting = true;
    whenIdle(writeSome);
  }
  return (): T => {
    shownTheme = useTheme();
    return sheetOf(shownTheme);
  };
};
