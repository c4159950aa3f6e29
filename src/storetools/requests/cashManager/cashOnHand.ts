import { toNumber } from '@/core/values/numbers';
import { SignedOut } from '@/services/requests/runSignedIn';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { Toast } from '@/ui/overlays/Toast';
import { type CashOnHand, getStoreCashOnHand, runUpsertStoreCashOnHand } from './cashManagerRequests';

/**
 * Goes up when a save starts, and when it succeeds. If this number changes while the cash loads, ignore the loaded
 * cash.
 */
let changes = 0;

const show = ({ cash, ...told }: CashOnHand) =>
  updateCashManagerContext({ ...told, cashOnHand: cash, cashOnHandLoading: false });

const endWait = (error: unknown) => {
  // After a sign-out, this state belongs to the next owner, so don't change it.
  if (!(error instanceof SignedOut)) updateCashManagerContext({ cashOnHandLoading: false });
};

/** Loads the cash that the store has entered. Returns true if the service has sent it. */
export const runGetStoreCashOnHand = async () => {
  const changesBefore = changes;
  updateCashManagerContext({ cashOnHandLoading: true });
  const found = await getStoreCashOnHand().catch(endWait);
  if (found && changes === changesBefore) show(found);
  return Boolean(found);
};

/** Loads the cash if it isn't known and isn't loading already. */
export const loadUnknownCash = () => {
  const { isCashKnown, cashOnHandLoading } = CashManagerContext.get();
  if (!isCashKnown && !cashOnHandLoading) runGetStoreCashOnHand();
};

/** Saves how much cash the store has now. Returns true if it was saved. */
export const saveCashOnHand = async (cash: string) => {
  changes++;
  // The cash is unknown until the answer comes. If no answer comes, the cash manager's home loads the cash again.
  updateCashManagerContext({ cashOnHandLoading: true, isCashKnown: false });
  const saved = await runUpsertStoreCashOnHand({ cash }).catch(endWait);
  if (!saved) return false;
  changes++;
  if (saved.isCashKnown) show(saved);
  else await runGetStoreCashOnHand();
  return true;
};

/** Saves the shown cash again, to confirm it. If another phone has changed the cash, this only shows the new amount. */
export const confirmCashOnHand = async (cash: string) => {
  if (!(await runGetStoreCashOnHand())) return false;
  if (toNumber(CashManagerContext.get().cashOnHand) === toNumber(cash)) return saveCashOnHand(cash);
  Toast({ message: texts.CASH_CHANGED_ELSEWHERE, kind: 'note', isShort: false });
  return false;
};
