/** Turns a local path into a URL. A URL stays as it is. */
export const ensureFileURI = (path: unknown = ''): string => {
  if (typeof path !== 'string') return '';
  return /^(data|blob):|file:\/\//.test(path) ? path : `file://${path}`;
};
