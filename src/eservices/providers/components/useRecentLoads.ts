import { useEffect, useState } from 'react';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { creditChanged } from '@/credit/requests/creditChanged';
import { getTelcoOrderStatusForMultipleTransactions } from '@/eservices/requests/serviceLists';
import { getSnackBarPromptObject, type LoadPrompt } from '@/eservices/rules/loadPrompt';
import {
  deleteEServiceTransactions,
  eServiceTransactionSlice,
  orderId,
} from '@/eservices/state/eServiceTransactionSlice';
import { getTransactionsByTimestamp, isFinished, updateMultipleTransactions } from '@/eservices/state/recentLoads';
import { recordFault } from '@/services/requests/requestFailure';
import { useTheme } from '@/ui/theme/themeContext';

/** Asks for the status of unfinished loads from the last half hour, and returns the message about them. */
export const useRecentLoads = (serviceName: string) => {
  const appTheme = useTheme();
  const [prompt, setPrompt] = useState<LoadPrompt>();
  useEffect(() => {
    let isGone = false;
    const now = Date.now();
    dispatch(deleteEServiceTransactions({ timestamp: now }));
    keyValueStore.set(storageKeys.IS_TRANSACTION_SAVED, true);
    const transactions = read(eServiceTransactionSlice.selectors.transactions);
    const pending = getTransactionsByTimestamp({ transactions, serviceName, timestamp: now });
    if (!pending.length) return;
    setPrompt(getSnackBarPromptObject({ appTheme, data: pending }));

    const ask = async () => {
      const answers = await getTelcoOrderStatusForMultipleTransactions(pending.map(orderId));
      // If the owner has left this screen, another part of the app shows the result.
      if (isGone) return;
      const startTime = getCurrentTime();
      updateMultipleTransactions({ transactions: pending, responseData: answers });
      if (answers.some(({ transaction_status }) => isFinished(transaction_status))) creditChanged();
      const statuses = new Map<unknown, string>(
        answers.map(({ transaction_order_id, transaction_status }) => [transaction_order_id, transaction_status]),
      );
      const data = pending.map((entry) => ({ ...entry, status: statuses.get(orderId(entry)) ?? entry.status }));
      // If the service sends an unknown status, the earlier message stays.
      setPrompt((before) => getSnackBarPromptObject({ appTheme, data }) ?? before);
      callTTIEvent({
        current_screen_name: screenNames.ServicesItemsActivity,
        componentName: ttiComponentNames.PROCESSING_SNACKBAR,
        service: serviceName,
        startTime,
      });
    };
    ask().catch(recordFault);
    return () => {
      isGone = true;
    };
  }, [serviceName]);
  return prompt;
};
