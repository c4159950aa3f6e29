import { appStrings } from '@/core/appStrings';
import { helpAddress } from '@/core/settings/helpAddress';

export const BRIVO_WALLET_FAQ = helpAddress('BRIVO_WALLET_FAQ');
export const WELCOME_BANNER_LEARN_MORE = helpAddress('WELCOME_BANNER_LEARN_MORE');
export const TOPUP_HELP_URL = helpAddress('TOPUP_HELP_URL');
export const QRPH_INFO_PAGE_URL = helpAddress('QRPH_INFO_PAGE_URL');

/** The `source` that the wallet screen gives to its sections, so that they know where they are shown. */
export const WALLET_SOURCE = appStrings.TOKARA;
export const isWalletSource = (source?: string) => source === WALLET_SOURCE;
