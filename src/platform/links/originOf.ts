/** Scheme, host and port of a URL. Empty if the text isn't a URL. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};
