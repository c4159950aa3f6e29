import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Turns the screen upright again, for example after a page that was shown sideways. */
export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);

/** Turns the screen sideways, for pages that need the width. */
export const lockLandscape = () => lockAsync(OrientationLock.LANDSCAPE).catch(() => undefined);
