import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { runGetStoreCashOnHand } from '@/storetools/requests/cashManager/cashOnHand';
import { firstScreens } from '@/storetools/rules/cashManager/firstRun';
import { resetCashManagerContext } from '@/storetools/state/cashManagerContext';

const home = ['CashManagerHome', '', 'TTI_START_CASH_MANAGER_HOME'] as const;

/** Starts the cash manager afresh: on its home, or on the first of the screens before it that was never passed. */
export const openCashManager = (fromScreen: string, { isHomeFirst = false, isLink = false } = {}) => {
  // A link leaves an open form as it is.
  if (!isLink) resetCashManagerContext();
  // Its home may still be open below.
  emitAppEvent(appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST);
  const unseen = firstScreens.find(([, seen]) => !keyValueStore.getBoolean(storageKeys[seen]));
  const [screen, , timing] = (!isHomeFirst && unseen) || home;
  setTTIStartTime({ key: storageKeys[timing] });
  navigate('CashManagerStack', { screen, params: { fromScreen } });
  // A failure is told on the screen that is open now.
  runGetStoreCashOnHand();
};
