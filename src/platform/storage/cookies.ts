/** Whether the system keeps the cookies that replies bring, and sends them along by itself. */
export const areCookiesKept: boolean = false;
