/** Only web pages name their language. */
export const setPageLanguage = (_language: string) => {};

/** On a phone the app fills the screen, so there is nothing beside it to colour. */
export const setPageGround = (_color: string) => {};
