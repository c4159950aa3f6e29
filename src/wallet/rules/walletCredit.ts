import { screenNames } from '@/contract/names/screenNames';
import type { CreditService } from '@/contract/records/credit';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getLedraAmounts } from '@/credit/rules/creditLines';

/** The screens on which the wallet bar shows how much is left of each credit line. */
const screensWithLimits: ReadonlySet<string> = new Set([
  screenNames.MerchantSelection,
  screenNames.ConfirmNetworkActivity,
  screenNames.ServicesItemsActivity,
  screenNames.ExpressHomeScreenActivity,
  screenNames.AccountActivity,
  screenNames.LOAD_ACTIVITY,
  screenNames.BillerCategories,
]);

interface Standing {
  is_kyc_done?: number;
  max_credit_limit?: number | string;
  isLedraActive: boolean;
  creditServices: readonly CreditService[];
  /** The screen that contains the bar. */
  screen?: string;
}

export interface WalletCreditLine {
  key: 'ledra' | 'vudarur' | 'duridu';
  /** How much is left of the credit line. */
  limit?: number;
}

/** The credit lines in a wallet bar. There are none if the store can't use store credit. */
export const getWalletCredit = ({
  is_kyc_done,
  max_credit_limit,
  isLedraActive,
  creditServices,
  screen = '',
}: Standing): readonly WalletCreditLine[] => {
  if (!is_kyc_done || toNumber(max_credit_limit) <= 0 || !isLedraActive) return [];
  if (!screensWithLimits.has(screen)) return [{ key: 'ledra' }];
  const { vudarurResult, duriduResult, vudarurLimit, duriduLimit } = getLedraAmounts(creditServices);
  return [
    ...(toBoolean(vudarurResult.is_enabled) ? [{ key: 'vudarur', limit: vudarurLimit } as const] : []),
    ...(toBoolean(duriduResult.is_enabled) ? [{ key: 'duridu', limit: duriduLimit } as const] : []),
  ];
};
