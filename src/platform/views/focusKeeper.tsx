/** On a phone, closing a window doesn't move the focus. */
export const FocusKeeper = () => null;
