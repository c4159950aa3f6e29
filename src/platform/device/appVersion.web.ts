import { runtimeSettings } from '@/platform/host/runtimeSettings';

/** A page has no installed version. The server of a development build may set one. */
export const appVersion = String(runtimeSettings().appVersion ?? '1.0.0');
export const packageId = 'app.storeline';
