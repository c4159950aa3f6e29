/** Whether the system stores the cookies that services send, and sends them back by itself. */
export const areCookiesKept: boolean = false;
