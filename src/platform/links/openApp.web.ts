/** A browser opens no apps by their names. */
export const openApp = (_packageName: string): boolean => false;
