/** The one address below which all services lie: the page's own, so that a browser lets them talk. */
export const servicesOrigin = (): string => location.origin;
