import { eServiceTypes } from '@/contract/settings';
import { envConfig } from '@/core/settings/envConfig';

/** The page that explains how a store gets access to the e-services. */
export const { KALYO_PLUS_EDUC_URL } = envConfig;

/** The names of the services in events. */
export const eservUseCase: Readonly<Record<string, string>> = {
  TELCO: 'telco',
  GAMING: 'gaming',
  billers: 'bills pay',
  wallets: 'E-Wallet Cash In',
  merchants: 'merchants',
  finance: 'finance',
};

/** If the owner has this many coins or fewer, the app proposes a top-up. */
export const minWalletBalance = 50;

/** @public */
export const listState = { EMPTY: 'empty', NOT_EMPTY: 'not_empty' } as const;
export const billerTyes = { voucher: eServiceTypes.VOUCHERS } as const;
/** @public */
export const tagTypes = { new: 'New' } as const;
