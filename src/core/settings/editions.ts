import { BUILD_CONFIG_APPS } from '@/contract/settings';
import { envConfig } from './envConfig';

export const isZentaro = () => envConfig.app === BUILD_CONFIG_APPS.Zentaro;
export const isBrivo = () => envConfig.app === BUILD_CONFIG_APPS.Brivo;
export const isCrumbo = () => envConfig.app === BUILD_CONFIG_APPS.Crumbo;
/** True in the Nuro edition, which is the only one without wallets. */
export const isNuro = () => envConfig.HIDE_WALLETS;

/** The service that the owner wants to use first, chosen on the welcome screen. */
export const intentTypes = { ESERV: 'ESERV', LEDRA: 'LEDRA' } as const;
export const isEservIntent = (intent: unknown) => intent === intentTypes.ESERV;
export const isLedraIntent = (intent: unknown) => intent === intentTypes.LEDRA;
