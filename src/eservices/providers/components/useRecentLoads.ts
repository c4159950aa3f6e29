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
import { forgetPayment } from '@/services/payments/unsettledPayments';
import { recordFault } from '@/services/requests/requestFailure';
import { useTheme } from '@/ui/theme/themeContext';

/** Asks how the loads of the last half hour stand that were still under way, and gives what to tell of them. */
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
      // Whoever has left is told elsewhere.
      if (isGone) return;
      const startTime = getCurrentTime();
      updateMultipleTransactions({ transactions: pending, responseData: answers });
      const ended = answers.filter(({ transaction_status }) => isFinished(transaction_status));
      // Told here, they aren't told again, nor taken for the next load to the same number.
      for (const { transaction_order_id } of ended) forgetPayment(transaction_order_id);
      if (ended.length) creditChanged();
      const statuses = new Map<unknown, string>(
        answers.map(({ transaction_order_id, transaction_status }) => [transaction_order_id, transaction_status]),
      );
      const data = pending.map((entry) => ({ ...entry, status: statuses.get(orderId(entry)) ?? entry.status }));
      // Where a status is none that it knows, what it has told before still holds.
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
