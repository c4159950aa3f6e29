/** Phones know the app's language by other ways. */
export const setPageLanguage = (_language: string) => {};

/** The app fills a phone's whole screen. */
export const setPageGround = (_color: string) => {};
