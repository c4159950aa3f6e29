/** Screen readers and translators go by the language that the page names. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
