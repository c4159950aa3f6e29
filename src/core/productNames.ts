import { isNuro } from './settings/editions';

/** What the edition calls the maker's coins, its wallet and its store credit. */
export const productNames = isNuro()
  ? { Tokara: 'Nuro Points', BrivoWallet: 'Nuro Points', Ledra: 'Nuro Credit' }
  : { Tokara: 'Wallet', BrivoWallet: 'Brivo Wallet', Ledra: 'Ledra' };

export const LEDRA_REBRANDING = { Ledra: productNames.Ledra };

/** Names of the apps that a number may be known to, by the type that each app has. */
export const APP_NAMES: Readonly<Record<string, string>> = {
  ZENTARO: 'Zentaro',
  BRIVO: 'Brivo',
  CRUMBO: 'Crumbo',
  NURO: 'Nuro',
  YUMBRA: 'Yumbra',
};
/** @public */
export const APP_SHORT_NAMES: Readonly<Record<string, string>> = { ...APP_NAMES, ZENTARO: 'ZT' };
