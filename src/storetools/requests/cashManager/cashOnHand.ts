import { SignedOut } from '@/services/requests/runSignedIn';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { type CashOnHand, getStoreCashOnHand, runUpsertStoreCashOnHand } from './cashManagerRequests';

/** How often cash was saved: what a load brings that began before the last time is out of date. */
let saves = 0;

const show = ({ cash, cashUpdatedAt }: CashOnHand) =>
  updateCashManagerContext({ cashOnHand: cash, cashUpdatedAt, isCashKnown: true, cashOnHandLoading: false });

const endWait = (error: unknown) => {
  // Whoever signs in next waits for cash of their own.
  if (!(error instanceof SignedOut)) updateCashManagerContext({ cashOnHandLoading: false });
};

/** Asks for the cash that the store has said to have. */
export const runGetStoreCashOnHand = async () => {
  const savesBefore = saves;
  updateCashManagerContext({ cashOnHandLoading: true });
  const found = await getStoreCashOnHand().catch(endWait);
  if (found && saves === savesBefore) show(found);
};

/** Asks where the present figure isn't known, and isn't on its way. */
export const learnCash = () => {
  const { isCashKnown, cashOnHandLoading } = CashManagerContext.get();
  if (!isCashKnown && !cashOnHandLoading) runGetStoreCashOnHand();
};

/** Says how much cash the store has now, and tells whether that was saved. */
export const saveCashOnHand = async (cash: string) => {
  // Without an answer nobody knows which figure holds: the home asks anew.
  updateCashManagerContext({ cashOnHandLoading: true, isCashKnown: false });
  const saved = await runUpsertStoreCashOnHand({ cash }).catch(endWait);
  if (!saved) return false;
  saves++;
  show(saved);
  return true;
};
