/** Whether the system stores the cookies of replies and sends them by itself. */
export const areCookiesKept: boolean = false;
