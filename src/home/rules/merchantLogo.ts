/** A file name without what isn't a letter, a digit, "_" or ".". */
export const regexpImageName = (name = '') => name.replace(/[^a-z0-9_.]+/gi, '');

/** The name under which the app may hold the logo itself. */
export const logoNameOf = (address: unknown) =>
  typeof address === 'string' ? regexpImageName(address.slice(address.lastIndexOf('/') + 1)) : '';

/** The name over several lines: broken at hyphens where it has any, else at blanks. */
export const toLines = (name = '') => name.split(name.includes('-') ? '-' : ' ').join('\n');
