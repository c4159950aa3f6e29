export const parseAddress = (text: unknown) => {
  try {
    return new URL(String(text));
  } catch {
    return undefined;
  }
};

/** The full URL of a web page: "shop.com" becomes "https://www.shop.com/". */
export const normalizeUrl = (address?: string | null) => {
  const text = address?.trim() ?? '';
  if (!text) return '';
  const full = /^https?:\/\//.test(text) ? text : `https://${text}`;
  const url = parseAddress(full);
  if (!url || url.hostname.startsWith('www.') || url.hostname.split('.').length !== 2) return full;
  url.hostname = `www.${url.hostname}`;
  return url.href;
};

export const isValidURL = (text: unknown) => parseAddress(text) !== undefined;

/** True for a complete "http:" or "https:" URL. */
export const isValidHttpUrl = (text: unknown) => /^https?:$/.test(parseAddress(text)?.protocol ?? '');
/** @public */
export const isValidHttpRequest = isValidHttpUrl;

/**
 * True if an image can't be shown. Images in the app's package can be shown, and so can URLs such as "https:" or
 * "file:".
 */
export const isInValidImageUrl = (source: unknown): boolean => {
  if (typeof source === 'number') return false;
  const uri = typeof source === 'object' && source && 'uri' in source ? source.uri : source;
  return !/^(https?|file|content|data|blob|asset):$/.test(parseAddress(uri)?.protocol ?? '');
};
