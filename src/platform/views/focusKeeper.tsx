/** Phones leave the focus where it is. */
export const FocusKeeper = () => null;
