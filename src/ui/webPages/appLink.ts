/** The URLs that a page may load itself. All other URLs open another app. */
const pageSchemes = /^(https?|about|blob|data|javascript):/i;

/** The page on which the phone can install an app. */
export const storePage = (packageName: string) =>
  `https://play.google.com/store/apps/details?id=${encodeURIComponent(packageName)}`;

interface AppLink {
  address: string;
  /** The page on which the owner can install the app, if the link names the app. */
  storePage?: string;
}

/**
 * The other app that a link in a page opens, such as the dialler or an e-wallet. Returns undefined if the page itself
 * can load the URL.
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
