/** Paths of the help pages about coins and store credit. `helpAddress` adds `HELP_BASE_URL` before the path. */
export const helpPages = {
  BRIVO_WALLET_FAQ: 'kb/brivo-wallet/',
  WELCOME_BANNER_LEARN_MORE: 'kb/wallet-rewards/',
  TOPUP_HELP_URL: 'kb/top-up/',
  QRPH_INFO_PAGE_URL: 'kb/qr-ph/',
  ZENTARO_TERMS_AND_CONDITIONS: 'ztw-ledra-terms-and-conditions/',
  Q2LF_TERMS_AND_CONDITIONS: 'q2lf-ledra-terms-and-conditions/',
  BRIVO_INSTALLMENTS: 'kb/bakit-hindi-pa-na-split-ang-aking-ledra-installment/',
  OWN_NUMBER: 'kb/bakit-hindi-ako-makapag-cash-in-sa-sarili-kong-number/',
  LEDRA_ONBOARDING: 'kbtopic/ledra/',
} as const;
