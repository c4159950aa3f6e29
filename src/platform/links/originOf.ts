/** Scheme, host and port of an address; empty for what is none. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};
