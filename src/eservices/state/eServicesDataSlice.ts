import type { Biller, BillerCategory } from '@/contract/records/biller';
import type {
  DigitalProvider,
  LoadProvider,
  OnlineShop,
  ServiceRecord,
  WalletProvider,
} from '@/contract/records/eServiceProvider';
import type { RemittancePartners } from '@/contract/records/remittance';
import { stateSlice } from '@/core/state/stateSlice';

/** What the services last answered, by service key. A service that has never answered is missing. */
export interface EServicesStatus {
  telco?: ServiceRecord<{ list?: readonly LoadProvider[] }>;
  /** `isBillersEnabled`: the store can pay some biller. */
  billers?: ServiceRecord<readonly Biller[]> & { isBillersEnabled?: boolean };
  wallets?: ServiceRecord<readonly WalletProvider[]>;
  digital?: ServiceRecord<readonly DigitalProvider[]>;
  finance?: ServiceRecord<RemittancePartners>;
  /** `is_merchant_enabled`: the store can open some shop. */
  merchants?: ServiceRecord<readonly OnlineShop[]> & { is_merchant_enabled?: boolean };
  billersCategories?: ServiceRecord<readonly BillerCategory[]>;
  /** The suppliers that are paid as billers are. */
  billersByType?: ServiceRecord<readonly Biller[]>;
  /** Services have answered since the start, or all have been asked in vain. */
  isFromApi?: boolean;
}

export const eServicesDataSlice = stateSlice('eServicesDataReducer', { status: {} as EServicesStatus }, (merge) => ({
  setEServicesData: merge,
}));

export const { setEServicesData } = eServicesDataSlice.actions;
