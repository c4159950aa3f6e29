import { useDraftElsewhere } from '@/core/drafts';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { confirmCashOnHand, learnCash, saveCashOnHand } from '@/storetools/requests/cashManager/cashOnHand';
import { formatCashManagerInputVal, toEntry } from '@/storetools/rules/cashManager/amounts';
import { defaultVal } from '@/storetools/rules/cashManager/firstRun';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { useSheetState } from '@/ui/overlays/sheetState';

/** What the owner says to have in cash. It begins with what the store has now, so that saving it at once changes nothing. */
export const useCashEntry = () => {
  useScreenFocusEffect(learnCash);
  const [typed, setAmount] = useSheetState<string | undefined>('cash', undefined);
  const setSaved = useDraftElsewhere('cash on hand', { read: () => typed, restore: setAmount, typed });
  const cash = useShared(CashManagerContext, ({ cashOnHand }) => cashOnHand);
  const isCashKnown = useShared(CashManagerContext, (state) => state.isCashKnown);
  const amount = typed ?? (cash === null ? '' : toEntry(cash));
  return {
    amount,
    setAmount,
    /** An empty field means no cash at all, but not before the present figure is there. */
    isReady: Boolean(amount) || isCashKnown,
    save: async () => {
      const save = typed === undefined ? confirmCashOnHand : saveCashOnHand;
      const isSaved = await save(formatCashManagerInputVal(amount, defaultVal));
      if (isSaved) setSaved();
      return isSaved;
    },
  };
};
