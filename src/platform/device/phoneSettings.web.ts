/** A page can't open the browser's settings: their owner has to find the way. */
export const openAppSettings = async (): Promise<boolean> => false;
export const openLocationSettings = openAppSettings;
