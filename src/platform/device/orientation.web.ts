/** Does nothing, because a page can't turn the screen. */
export const lockPortrait = () => Promise.resolve(undefined);
export const lockLandscape = lockPortrait;
