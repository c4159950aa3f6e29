/** What a page may load itself. Everything else belongs to another app. */
const pageSchemes = /^(https?|about|blob|data|javascript):/i;

/** Where the phone can get an app. */
export const storePage = (packageName: string) =>
  `https://play.google.com/store/apps/details?id=${encodeURIComponent(packageName)}`;

interface AppLink {
  address: string;
  /** Where the phone can get the app, when the link names it. */
  storePage?: string;
}

/**
 * The app that a page's link leads to, such as the dialler or an e-wallet; nothing for an address that the page can
 * load. Of an "intent:" link only address and package count: the rest could start parts of apps that are nobody's link.
 */
export const getAppLink = (link: string): AppLink | undefined => {
  if (!link || pageSchemes.test(link)) return undefined;
  const intent = /^intent:(.*?)#Intent;(.*)$/i.exec(link);
  if (!intent) return { address: link };
  const [, target = '', details = ''] = intent;
  const detail = (name: string) =>
    details
      .split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = detail('scheme');
  const packageName = detail('package');
  return {
    address: scheme ? `${scheme}:${target}` : '',
    ...(packageName && { storePage: storePage(packageName) }),
  };
};
