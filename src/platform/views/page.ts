/** Does nothing on a phone, because only a web page has to say which language it is in. */
export const setPageLanguage = (_language: string) => {};

/** Does nothing on a phone, because the app fills the whole screen. */
export const setPageGround = (_color: string, _isLight: boolean) => {};
