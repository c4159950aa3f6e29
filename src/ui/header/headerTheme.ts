import type { ColorValue } from 'react-native';

/** The colours of one header. */
export interface HeaderTheme {
  /** Back arrow, cart and other buttons. */
  buttonColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** The title. Without this colour, it has `buttonColor`. */
  textColor?: ColorValue;
}
