/** Only web pages name their language. */
export const setPageLanguage = (_language: string) => {};

/** A phone shows nothing beside the app that needs a colour. */
export const setPageGround = (_color: string) => {};
