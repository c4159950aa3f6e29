/** The first part of all services' URLs, without a slash at its end. The build sets it. */
export const servicesOrigin = (): string => process.env.EXPO_PUBLIC_SERVICES_URL ?? 'http://localhost:4100';
