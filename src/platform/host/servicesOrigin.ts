/** The one address below which all services lie, without a slash at its end. The build names it. */
export const servicesOrigin = (): string => process.env.EXPO_PUBLIC_SERVICES_URL ?? 'http://localhost:4100';
