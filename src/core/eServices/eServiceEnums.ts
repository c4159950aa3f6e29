import { eServiceTypes } from '@/contract/settings';
import { envConfig } from '@/core/settings/envConfig';

/** The article of the help centre on opening the services. */
export const { KALYO_PLUS_EDUC_URL } = envConfig;

/** What events call the use of a service. */
export const eservUseCase: Readonly<Record<string, string>> = {
  TELCO: 'telco',
  GAMING: 'gaming',
  billers: 'bills pay',
  wallets: 'E-Wallet Cash In',
  merchants: 'merchants',
  finance: 'finance',
};

/** With so many coins or fewer, the owner is asked to top up. */
export const minWalletBalance = 50;

/** @public */
export const listState = { EMPTY: 'empty', NOT_EMPTY: 'not_empty' } as const;
export const billerTyes = { voucher: eServiceTypes.VOUCHERS } as const;
/** @public */
export const tagTypes = { new: 'New' } as const;
