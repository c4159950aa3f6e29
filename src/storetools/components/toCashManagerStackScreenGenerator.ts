import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { runGetStoreCashOnHand } from '@/storetools/requests/runGetStoreCashOnHand';
import { resetCashManagerContext } from '@/storetools/state/cashManagerContext';

/** What a store is shown once, in this order: the mark that it leaves, the screen, and the start of its timing. */
const firstScreens = [
  ['IS_CASH_MANAGER_INTRO_SHOWN', 'CashManagerIntro', 'TTI_START_CASH_MANAGER_INTRO'],
  ['IS_CASH_MANAGER_SURVEY_SHOWN', 'CashManagerSurvey', 'TTI_START_CASH_MANAGER_SURVEY'],
  ['IS_CASH_MANAGER_GUIDE_SHOWN', 'CashManagerGuide', 'TTI_START_CASH_MANAGER_GUIDE'],
  ['IS_CASH_MANAGER_CASH_ON_HAND_SHOWN', 'CashManagerUpdateCashOnHand', 'TTI_START_CASH_MANAGER_UPDATE_CASH_ON_HAND'],
] as const;
const home = [undefined, 'CashManagerHome', 'TTI_START_CASH_MANAGER_HOME'] as const;

/** Starts the cash manager afresh, and tells the screen that it opens on. */
export const toCashManagerStackScreenGenerator = () => {
  resetCashManagerContext();
  runGetStoreCashOnHand();
  const [, toScreen, timing] = firstScreens.find(([seen]) => !keyValueStore.getBoolean(storageKeys[seen])) ?? home;
  setTTIStartTime({ key: storageKeys[timing] });
  return { toScreen };
};
