/** A store drawn in lines, 24 by 24. It stands for shops that have no logo. */
export const storeMark =
  'M4.5 10.5V20H19.5V10.5M9.5 20V14.5H14.5V20M5 4H19L21 8.5A2.3 2.3 0 0 1 16.5 9A2.3 2.3 0 0 1 12 9A2.3 2.3 0 0 1 7.5 9A2.3 2.3 0 0 1 3 8.5Z';
