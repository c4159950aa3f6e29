/** Does nothing on a phone, because the focus stays where it is when a dialog closes. */
export const FocusKeeper = () => null;
