import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { runGetStoreCashOnHand } from '@/storetools/requests/cashManager/cashOnHand';
import { firstScreens } from '@/storetools/rules/cashManager/firstRun';
import { resetCashManagerContext } from '@/storetools/state/cashManagerContext';

const home = ['CashManagerHome', '', 'TTI_START_CASH_MANAGER_HOME'] as const;

/** Opens the home of the cash manager. If the owner hasn't finished the introduction, its next screen opens instead. */
export const openCashManager = (fromScreen: string, { isHomeFirst = false, isLink = false } = {}) => {
  // If a link opens the cash manager, don't clear a form that the owner is filling in.
  if (!isLink) resetCashManagerContext();
  // If the home of the cash manager is already open, its list of expenses is old. So the list has to load again.
  emitAppEvent(appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST);
  const unseen = firstScreens.find(([, seen]) => !keyValueStore.getBoolean(storageKeys[seen]));
  const [screen, , timing] = (!isHomeFirst && unseen) || home;
  setTTIStartTime({ key: storageKeys[timing] });
  navigate('CashManagerStack', { screen, params: { fromScreen } });
  // Load the cash last, so that a message about a failure appears on the new screen.
  runGetStoreCashOnHand();
};
