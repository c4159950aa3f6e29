/** Phones read out what a new window holds by themselves. */
export const nameWindow = (_content: unknown) => {};
