import { useDraftElsewhere } from '@/core/drafts';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { confirmCashOnHand, loadUnknownCash, saveCashOnHand } from '@/storetools/requests/cashManager/cashOnHand';
import { formatCashManagerInputVal, toEntry } from '@/storetools/rules/cashManager/amounts';
import { defaultVal } from '@/storetools/rules/cashManager/firstRun';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { useSheetState } from '@/ui/overlays/sheetState';

/** The cash that the owner enters. It starts with the known cash, so the owner can save it without a change. */
export const useCashEntry = () => {
  useScreenFocusEffect(loadUnknownCash);
  const [typed, setAmount] = useSheetState<string | undefined>('cash', undefined);
  const setSaved = useDraftElsewhere('cash on hand', { read: () => typed, restore: setAmount, typed });
  const cash = useShared(CashManagerContext, ({ cashOnHand }) => cashOnHand);
  const isCashKnown = useShared(CashManagerContext, (state) => state.isCashKnown);
  const amount = typed ?? (cash === null ? '' : toEntry(cash));
  return {
    amount,
    setAmount,
    /** True if the owner can save. Once the store's cash has loaded, even an empty field can be saved, as 0. */
    isReady: Boolean(amount) || isCashKnown,
    save: async () => {
      const save = typed === undefined ? confirmCashOnHand : saveCashOnHand;
      const isSaved = await save(formatCashManagerInputVal(amount, defaultVal));
      if (isSaved) setSaved();
      return isSaved;
    },
  };
};
