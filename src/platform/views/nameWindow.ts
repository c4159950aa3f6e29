/** Phones read out the content of a new window by themselves. */
export const nameWindow = (_content: unknown) => {};
