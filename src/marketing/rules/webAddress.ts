// In these patterns, each character can match in only one way. Otherwise the check of a long text could take very long.
const scheme = /(https?:\/\/)?/;
const host = /((([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,})|(\d{1,3}\.){3}\d{1,3})/;
const port = /(:\d+)?/;
const path = /(\/[a-z\d@%_.~+-]*)*/;
const query = /(\?[a-z\d;&%_.~+=-]*)?/;
const fragment = /(#[a-z\d_-]*)?/;

const webAddress = new RegExp(
  `^${[scheme, host, port, path, query, fragment].map(({ source }) => source).join('')}$`,
  'i',
);

/** Whether the whole text is a URL. "https://" may be missing. */
export const isValidUrl = (text: string) => webAddress.test(text);
