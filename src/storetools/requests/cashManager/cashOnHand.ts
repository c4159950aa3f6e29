import { SignedOut } from '@/services/requests/runSignedIn';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { type CashOnHand, getStoreCashOnHand, runUpsertStoreCashOnHand } from './cashManagerRequests';

/** Counts both ends of each save: a load that one of them has overtaken brings a figure of before. */
let changes = 0;

const show = ({ cash, ...told }: CashOnHand) =>
  updateCashManagerContext({ ...told, cashOnHand: cash, cashOnHandLoading: false });

const endWait = (error: unknown) => {
  // Whoever signs in next waits for cash of their own.
  if (!(error instanceof SignedOut)) updateCashManagerContext({ cashOnHandLoading: false });
};

/** Asks for the cash that the store has said to have. */
export const runGetStoreCashOnHand = async () => {
  const changesBefore = changes;
  updateCashManagerContext({ cashOnHandLoading: true });
  const found = await getStoreCashOnHand().catch(endWait);
  if (found && changes === changesBefore) show(found);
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
