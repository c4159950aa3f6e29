import type { ColorValue } from 'react-native';

export interface HeaderTheme {
  /** The colour of the back arrow, the cart and the other buttons. */
  buttonColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** The colour of the title. By default it is `buttonColor`. */
  textColor?: ColorValue;
}
