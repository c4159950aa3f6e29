type Kept = Readonly<Record<string, unknown>>;

/** Holds the scripts of each version for which this tab has loaded the page again. */
const triedKey = 'storeline-versions';
const tried = () => sessionStorage.getItem(triedKey) ?? '';
let newest = '';

/**
 * True if the server has a newer version of the page, so that scripts of this version may be gone. It is true only once
 * for each version, because a page that loads itself again and again could not be used.
 */
export const isPageOutdated = async () => {
  try {
    const page = await (await fetch(location.pathname, { cache: 'no-store' })).text();
    // Other scripts mean that this isn't the app, but a page that tells of an error.
    const scripts = [...page.matchAll(/ src="([^"]+\/static\/js\/web\/[^"]+)"/g)].map(([, path]) => path);
    newest = scripts.join();
    return scripts.some((path) => !document.querySelector(`script[src="${path}"]`)) && !tried().includes(newest);
  } catch {
    return false; // without a connection, or if the browser blocks its storage
  }
};

export const onScriptMissing = (listener: () => unknown) =>
  document.addEventListener('error', ({ target }) => target instanceof HTMLScriptElement && listener(), true);

/** What the page gave to `reloadPage`. */
export const keptOverReload: Kept = history.state?.kept ?? {};
history.replaceState({ ...history.state, kept: undefined }, '');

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
    sessionStorage.setItem(triedKey, `${tried()} ${newest}`);
    // Leave out the rest of the address, because it may name a screen to open.
    const kept = Object.fromEntries(Object.entries(values).filter(([, value]) => canKeepOverReload(value)));
    history.replaceState({ ...history.state, kept }, '', location.pathname);
    location.reload();
    return true;
  } catch {
    return false;
  }
};
