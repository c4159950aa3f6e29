/** The wallet's services, and other services near them. `LoadingServices` uses these names, too. */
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
export type LoadingServices = Readonly<Partial<Record<OtherService, boolean>>>;
