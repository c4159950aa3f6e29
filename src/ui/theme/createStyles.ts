import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { whenIdle } from '@/platform/device/idle';
import type { Palette } from './palette';
import { useTheme } from './themeContext';

/** Parts that nobody has seen yet. In a browser their styles are written into the page, which takes its time at a tap. */
const unseen: ((theme: Palette) => object)[] = [];
let shownTheme: Palette | undefined;
let isWriting = false;
const writeSome = () => {
  const end = performance.now() + 4;
  // To read a style makes it.
  while (unseen.length && performance.now() < end) Object.values(unseen.shift()!(shownTheme!));
  isWriting = unseen.length > 0;
  if (isWriting) whenIdle(writeSome);
};

/** Each style is made when it is first used: of a component's styles many belong to states that nobody sees. */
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
 * The styles of a component as a hook of its own, built once for each theme. It stands at the foot of the file:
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
