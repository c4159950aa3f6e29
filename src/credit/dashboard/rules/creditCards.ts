import type { CreditService, StoreCreditDetails } from '@/contract/records/credit';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getLedraAmounts } from '@/credit/rules/creditLines';
import { isBlockedForNow } from '@/credit/rules/creditStanding';
import { isPermanentlyBlocked } from '@/credit/rules/creditStates';

/** The state of the credit lines for stock and for services, as the dashboard shows it. */
export const creditCards = (details: StoreCreditDetails, creditServices: readonly CreditService[]) => {
  const { vudarurResult, duriduResult, ...limits } = getLedraAmounts(creditServices);
  const hasCredit = Boolean(details.is_kyc_done) && toNumber(details.max_credit_limit) !== 0;
  const isOpen = ({ is_enabled }: Partial<CreditService>) => hasCredit && toBoolean(is_enabled);
  const hasVudarur = isOpen(vudarurResult);
  const hasDuridu = isOpen(duriduResult);
  const isLocked = !hasVudarur && !hasDuridu;
  const isLockedTemporarily = !isLocked && isBlockedForNow(details);
  return {
    ...limits,
    hasVudarur,
    hasDuridu,
    isLocked,
    isLockedTemporarily,
    isDeactivated: isPermanentlyBlocked(details.is_kyc_done),
    /** True if the store's credit isn't locked, even if no credit is left. */
    canPay: !isLocked && !isLockedTemporarily,
    /** Despite its name, this is true if some credit is left. */
    isLedraVisible: !isLocked && (limits.vudarurLimit !== 0 || limits.duriduLimit !== 0),
  };
};
