const parse = (text: unknown) => {
  try {
    return new URL(String(text));
  } catch {
    return undefined;
  }
};

export const isValidURL = (text: unknown) => parse(text) !== undefined;

/** True for an absolute address on the web. */
export const isValidHttpUrl = (text: unknown) => /^https?:$/.test(parse(text)?.protocol ?? '');
export const isValidHttpRequest = isValidHttpUrl;

/** Packaged images can be shown, and so can records with an address that an image loader reads. */
export const isInValidImageUrl = (source: unknown): boolean => {
  if (typeof source === 'number') return false;
  const uri = typeof source === 'object' && source && 'uri' in source ? source.uri : source;
  return !/^(https?|file|content|data|blob|asset):$/.test(parse(uri)?.protocol ?? '');
};
