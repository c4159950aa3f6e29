import { runtimeSettings } from './runtimeSettings';

/**
 * The first part of all services' URLs, without a slash at its end. By default it is the page's own origin, because
 * browsers block requests to most other sites.
 */
export const servicesOrigin = (): string =>
  String(runtimeSettings().SERVICES_URL ?? process.env.EXPO_PUBLIC_SERVICES_URL ?? location.origin);
