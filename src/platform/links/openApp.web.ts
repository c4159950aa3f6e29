/** Always false, because a browser can't open apps by their names. */
export const openApp = (_packageName: string): boolean => false;
