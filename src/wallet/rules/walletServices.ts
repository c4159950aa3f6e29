/** The names of the rows and tiles on the wallet, store credit and payment screens. */
export const OTHER_SERVICES = {
  TOP_UP: 'top-up-wallet',
  QRPH: 'qRPh',
  LINK_ACCOUNTS: 'link-bank',
  REQUEST_LEDRA_INCREASE: 'request-limit-increase',
  CASH_MANAGER: 'cash-manager',
  SUKI: 'suki-utang',
  VALURO: 'valuro',
  LEARN_LEDRA: 'learn-ledra',
  LEARN_WALLET: 'learn-wallet',
  WALLET: 'wallet',
} as const;
export type OtherService = (typeof OTHER_SERVICES)[keyof typeof OTHER_SERVICES];
/** True for each service whose data is loading. */
export type LoadingServices = Readonly<Partial<Record<OtherService, boolean>>>;
