import { runtimeSettings } from './runtimeSettings';

/**
 * The first part of all services' addresses. It is the page's own address or one below it, because browsers block
 * requests to other sites.
 */
export const servicesOrigin = (): string => String(runtimeSettings().SERVICES_URL ?? location.origin);
