import { runtimeSettings } from '@/platform/host/runtimeSettings';

/** A page has no installed version; whoever serves a development build may give it one. */
export const appVersion = String(runtimeSettings().appVersion ?? '1.0.0');
export const packageId = 'app.storeline';
