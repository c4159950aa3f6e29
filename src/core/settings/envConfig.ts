import { runtimeSettings } from '@/platform/runtimeSettings';

const defaults = {
  app: 'Zentaro',
  DEFAULT_LANGUAGE: 'ph',
  DEFAULT_BUILD_THEME: 'defaultDark',
};

export const envConfig: typeof defaults = { ...defaults, ...runtimeSettings() };
