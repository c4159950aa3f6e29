export const colorTypes = {
  COLOR: 'color',
  BACKGROUND_COLOR: 'backgroundColor',
  BORDER_COLOR: 'borderColor',
  BUTTON_COLOR: 'buttonColor',
  SHADOW_COLOR: 'shadowColor',
  BORDER_LEFT_COLOR: 'borderLeftColor',
  BORDER_TOP_COLOR: 'borderTopColor',
  BORDER_BOTTOM_COLOR: 'borderBottomColor',
  OPACITY: 'opacity',
  BORDER_RIGHT_COLOR: 'borderRightColor',
} as const;

type ColorType = (typeof colorTypes)[keyof typeof colorTypes];

/** A style with one colour, for the end of a list of styles: `colorStyle({ color: theme.textHigh })`. */
export function colorStyle(entry: { type?: undefined; color?: string }): { color: string };
export function colorStyle<T extends ColorType, C>(entry: { type: T; color: C }): { [K in T]: C };
export function colorStyle({ type = colorTypes.COLOR, color = '' }: { type?: ColorType; color?: unknown }) {
  return { [type]: color };
}
