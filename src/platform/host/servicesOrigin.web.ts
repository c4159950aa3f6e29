import { runtimeSettings } from './runtimeSettings';

/** The one address below which all services lie: the page's own or one below it, so that a browser lets them talk. */
export const servicesOrigin = (): string => String(runtimeSettings().SERVICES_URL ?? location.origin);
