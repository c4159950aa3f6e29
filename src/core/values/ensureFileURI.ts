/** Turns a local path into an address. An address stays as it is. */
export const ensureFileURI = (path: unknown = ''): string => {
  if (typeof path !== 'string') return '';
  return /^(data|blob):|file:\/\//.test(path) ? path : `file://${path}`;
};
