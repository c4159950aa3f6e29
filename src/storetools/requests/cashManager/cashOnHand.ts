import { toNumber } from '@/core/values/numbers';
import { SignedOut } from '@/services/requests/runSignedIn';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { Toast } from '@/ui/overlays/Toast';
import { type CashOnHand, getStoreCashOnHand, runUpsertStoreCashOnHand } from './cashManagerRequests';

/** Counts both ends of each save: a load that one of them has overtaken brings a figure of before. */
let changes = 0;

const show = ({ cash, ...told }: CashOnHand) =>
  updateCashManagerContext({ ...told, cashOnHand: cash, cashOnHandLoading: false });

const endWait = (error: unknown) => {
  // Whoever signs in next waits for cash of their own.
  if (!(error instanceof SignedOut)) updateCashManagerContext({ cashOnHandLoading: false });
};

/** Asks for the cash that the store has said to have, and tells whether it came. */
export const runGetStoreCashOnHand = async () => {
  const changesBefore = changes;
  updateCashManagerContext({ cashOnHandLoading: true });
  const found = await getStoreCashOnHand().catch(endWait);
  if (found && changes === changesBefore) show(found);
  return Boolean(found);
};

/** Asks where the present figure isn't known, and isn't on its way. */
export const learnCash = () => {
  const { isCashKnown, cashOnHandLoading } = CashManagerContext.get();
  if (!isCashKnown && !cashOnHandLoading) runGetStoreCashOnHand();
};

/** Says how much cash the store has now, and tells whether that was saved. */
export const saveCashOnHand = async (cash: string) => {
  changes++;
  // Without an answer nobody knows which figure holds: the home asks anew.
  updateCashManagerContext({ cashOnHandLoading: true, isCashKnown: false });
  const saved = await runUpsertStoreCashOnHand({ cash }).catch(endWait);
  if (!saved) return false;
  changes++;
  show(saved);
  return true;
};

/** Says that the store still has the cash that is shown. What another phone has saved meanwhile shows first. */
export const confirmCashOnHand = async (cash: string) => {
  if (!(await runGetStoreCashOnHand())) return false;
  if (toNumber(CashManagerContext.get().cashOnHand) === toNumber(cash)) return saveCashOnHand(cash);
  Toast({ message: texts.CASH_CHANGED_ELSEWHERE, kind: 'note', isShort: false });
  return false;
};
