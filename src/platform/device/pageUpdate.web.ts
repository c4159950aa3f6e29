type Kept = Readonly<Record<string, unknown>>;

/** Says that the app could not be opened, and offers to try again (public/index.html). */
declare const tellOfFailure: () => void;

/** Holds the time of the last reload, and the scripts of each version for which this tab has loaded the page again. */
const triedKey = 'storeline-versions';
/** In milliseconds. A reload may still bring the old page, from a cache. After this time, the page may try it again. */
const pause = 10 * 60_000;
const tried = () => {
  const [reloadedAt, ...versions] = (sessionStorage.getItem(triedKey) ?? '').split(' ');
  return Date.now() - Number(reloadedAt) < pause ? versions : [];
};
let newest = '';

/**
 * True if the server has a newer version of the page, so that scripts of this version may be gone. After a reload, it
 * is false for this version for some minutes, because a page that loads itself again and again could not be used.
 */
export const isPageOutdated = async () => {
  try {
    // A reload asks in the same way. So if a cache on the way still has the old page, this gets the old page, too.
    const page = await (await fetch(location.pathname, { cache: 'no-cache' })).text();
    // Other scripts mean that this isn't the app, but a page that tells of an error.
    const scripts = [...page.matchAll(/ src="([^"]+\/static\/js\/web\/[^"]+)"/g)].map(([, path]) => path);
    newest = scripts.join();
    return scripts.some((path) => !document.querySelector(`script[src="${path}"]`)) && !tried().includes(newest);
  } catch {
    return false; // without a connection, or if the browser blocks its storage
  }
};

/** Some servers send the page in place of a missing script, which gives a `SyntaxError`. */
export const onScriptMissing = (listener: () => unknown) =>
  addEventListener(
    'error',
    ({ target, error }) => (target instanceof HTMLScriptElement || error instanceof SyntaxError) && listener(),
    true,
  );

/** What the page gave to `reloadPage`. */
export const keptOverReload: Kept = history.state?.kept ?? {};
if (history.state?.kept) history.replaceState({ ...history.state, kept: undefined }, '');

/** False for functions and for pictures in the page's memory, and for records that contain one. */
export const canKeepOverReload = (value: unknown) => {
  try {
    return !JSON.stringify(structuredClone([value])).includes('"blob:');
  } catch {
    return false;
  }
};

/**
 * Loads the page again. The new page gets those of the `values` that can be kept. Returns false if the browser's storage
 * is full. The page then stays, because it could load again and again.
 */
export const reloadPage = (values: Kept) => {
  try {
    sessionStorage.setItem(triedKey, [Date.now(), ...tried(), newest].join(' '));
    // Leave out the rest of the address, because it may name a screen to open.
    const kept = Object.fromEntries(Object.entries(values).filter(([, value]) => canKeepOverReload(value)));
    const load = () => {
      history.replaceState({ ...history.state, kept }, '', location.pathname);
      location.reload();
    };
    load();
    // The browser gives up the reload if the owner presses back.
    addEventListener('popstate', load);
    // On a slow connection, this page stays for some seconds. Cover it, because what the owner types now would be lost.
    document.getElementById('root')!.inert = true;
    const splash = document.getElementById('splash')!;
    splash.style.cssText += '; display: flex; z-index: 10000';
    // If the owner stops the reload, this page stays, and the browser tells nobody.
    setTimeout(() => {
      splash.style.cssText = 'background: #060508; z-index: 10000';
      tellOfFailure();
    }, 20_000);
    return true;
  } catch {
    return false;
  }
};
