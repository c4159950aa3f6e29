/** Whole seconds since 1970. Events use them as time stamps. */
export const secondsNow = () => Math.floor(Date.now() / 1000);
