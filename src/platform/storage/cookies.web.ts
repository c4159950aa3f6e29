/** A browser stores and sends cookies by itself, and doesn't show them to the page. */
export const areCookiesKept: boolean = true;

/** Does nothing, because a page can't delete the cookies of other sites. */
export const clearCookies = () => {};
