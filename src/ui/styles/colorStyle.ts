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

/** A style with one colour, for the end of a style list: `colorStyle({ color: theme.textHigh })`. */
export const colorStyle = <T extends ColorType = 'color', C extends string | number = string>({
  type = colorTypes.COLOR as T,
  color = '' as C,
}: {
  type?: T;
  color?: C;
}) => ({ [type]: color }) as Record<T, C>;
