import { runtimeSettings } from './runtimeSettings';

/**
 * The first part of all services' URLs. By default it is the page's own origin, because browsers block requests to
 * other sites.
 */
export const servicesOrigin = (): string => String(runtimeSettings().SERVICES_URL ?? location.origin);
