import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Turns the screen upright, as after a page that was used sideways. */
export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);

/** Turns it sideways, for what needs the width. */
export const lockLandscape = () => lockAsync(OrientationLock.LANDSCAPE).catch(() => undefined);
