/** Phones know the app's language by other ways. */
export const setPageLanguage = (_language: string) => {};
