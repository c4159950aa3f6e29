/** True if the server has a newer version of the page. A phone has all code of its app, so it never needs a new page. */
export const isPageOutdated = async () => false;

export const onScriptMissing = (_listener: () => unknown) => {};

/** What the page gave to `reloadPage`. */
export const keptOverReload: Readonly<Record<string, unknown>> = {};
export const canKeepOverReload = (_value: unknown) => false;
export const reloadPage = (_kept: typeof keptOverReload) => false;
