/** Scheme, host and port of an address. Empty if the text isn't an address. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};
