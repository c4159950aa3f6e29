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

/** The latest answer of each service, by service key. A service that has never answered is missing. */
export interface EServicesStatus {
  telco?: ServiceRecord<{ list?: readonly LoadProvider[] }>;
  /** `isBillersEnabled` is true if the store can pay at least one biller. */
  billers?: ServiceRecord<readonly Biller[]> & { isBillersEnabled?: boolean };
  wallets?: ServiceRecord<readonly WalletProvider[]>;
  digital?: ServiceRecord<readonly DigitalProvider[]>;
  finance?: ServiceRecord<RemittancePartners>;
  /** `is_merchant_enabled` is true if the store can open at least one shop. */
  merchants?: ServiceRecord<readonly OnlineShop[]> & { is_merchant_enabled?: boolean };
  billersCategories?: ServiceRecord<readonly BillerCategory[]>;
  /** The suppliers that are paid in the same way as billers. */
  billersByType?: ServiceRecord<readonly Biller[]>;
  /** True after the first answer of a service, or when the app has stopped waiting for the services. */
  isFromApi?: boolean;
}

/** The keys above that aren't services of their own, or that are sold in another way. */
type Others = 'finance' | 'merchants' | 'billersCategories' | 'billersByType' | 'isFromApi';
/** A table with an entry for each service that is sold in the usual way. The type checker asks for missing entries. */
export type ByService<Entry> = Readonly<Record<Exclude<keyof EServicesStatus, Others>, Entry> & Record<string, Entry>>;

export const eServicesDataSlice = stateSlice('eServicesDataReducer', { status: {} as EServicesStatus }, (merge) => ({
  setEServicesData: merge,
}));

export const { setEServicesData } = eServicesDataSlice.actions;
