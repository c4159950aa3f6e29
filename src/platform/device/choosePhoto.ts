/** Undefined, because only a browser offers this. Phones have a camera. */
export const choosePhoto: (() => Promise<string>) | undefined = undefined;
