/** A browser does, and shows them to no page. */
export const areCookiesKept: boolean = true;
