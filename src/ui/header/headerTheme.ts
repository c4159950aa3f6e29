import type { ColorValue } from 'react-native';

/** The colours of one header. */
export interface HeaderTheme {
  /** Back arrow, cart and other buttons. */
  buttonColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** The title; `buttonColor` when it is not given. */
  textColor?: ColorValue;
}
