/** Always false, because a page can't open the browser's settings. The owner has to open them. */
export const openAppSettings = async (): Promise<boolean> => false;
export const openLocationSettings = openAppSettings;
