/** Removes everything from a file name except letters, digits, "_" and ".". */
export const regexpImageName = (name = '') => name.replace(/[^a-z0-9_.]+/gi, '');

/** The file name in a logo's URL. The app may have its own copy of the logo under this name. */
export const logoNameOf = (address: unknown) =>
  typeof address === 'string' ? regexpImageName(address.slice(address.lastIndexOf('/') + 1)) : '';

/** Spreads a name over several lines. It breaks at the hyphens, or at the spaces if there are no hyphens. */
export const toLines = (name = '') => name.split(name.includes('-') ? '-' : ' ').join('\n');
