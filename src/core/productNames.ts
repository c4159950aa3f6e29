import { isNuro } from './settings/editions';

/** This edition's names for the coins, the wallet and the store credit. */
export const productNames = isNuro()
  ? { Tokara: 'Nuro Points', BrivoWallet: 'Nuro Points', Ledra: 'Nuro Credit' }
  : { Tokara: 'Wallet', BrivoWallet: 'Brivo Wallet', Ledra: 'Ledra' };

export const LEDRA_REBRANDING = { Ledra: productNames.Ledra };

/** The names of the apps in which a mobile number may already have an account. The keys are the types of the apps. */
export const APP_NAMES: Readonly<Record<string, string>> = {
  ZENTARO: 'Zentaro',
  BRIVO: 'Brivo',
  CRUMBO: 'Crumbo',
  NURO: 'Nuro',
  YUMBRA: 'Yumbra',
};
/** @public */
export const APP_SHORT_NAMES: Readonly<Record<string, string>> = { ...APP_NAMES, ZENTARO: 'ZT' };
