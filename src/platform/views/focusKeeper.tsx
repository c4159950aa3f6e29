/** On a phone, closing a dialog doesn't move the focus. */
export const FocusKeeper = () => null;
