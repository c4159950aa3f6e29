import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { type StyleBuilder, useStyles } from './useStyles';

/**
 * The styles of a component as a hook of its own, built once for each theme. It stands at the foot of the file:
 *   const useStyles = createStyles((theme) => ({ title: { ...Typography.boldText, color: theme.textHigh } }));
 */
export const createStyles =
  <const T extends Record<string, ViewStyle | TextStyle | ImageStyle>>(build: StyleBuilder<T>) =>
  () =>
    useStyles(build);
