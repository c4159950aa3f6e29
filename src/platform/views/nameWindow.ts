/** Does nothing on a phone, because phones read out the content of a new dialog by themselves. */
export const nameWindow = (_content: unknown) => {};
