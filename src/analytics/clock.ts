/** Whole seconds since the epoch: the form of the time stamps of events. */
export const secondsNow = () => Math.floor(Date.now() / 1000);
