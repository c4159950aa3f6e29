import { useEffect, useMemo, useState } from 'react';
import { callTTIEvent, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { expenseTypes } from '@/contract/cashManager';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useShared } from '@/core/state/sharedContext';
import { usePages } from '@/services/requests/usePages';
import { runGetExpensesByTypeDate } from '@/storetools/requests/cashManager/cashManagerRequests';
import { generateExpenseListDataSection, toRows } from '@/storetools/rules/cashManager/expenseRows';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';

const names = ttiComponentNames.CASH_MANAGER.cashManagerHome;

/** For each kind of request: the storage key of its start time, and the names of its timing events. */
const EXPENSE_LIST_REQUEST_TYPE = {
  first: {
    startKey: storageKeys.TTI_START_INITIAL_EXPENSES_LIST,
    [expenseTypes.PREVIOUS]: names.getPreviousExpenses,
    [expenseTypes.FUTURE]: names.getFutureExpenses,
  },
  further: {
    startKey: storageKeys.TTI_START_PAGINATE_EXPENSES_LIST,
    [expenseTypes.PREVIOUS]: names.paginatePreviousExpenses,
    [expenseTypes.FUTURE]: names.paginateFutureExpenses,
  },
};

/** This many rows always fill a screen. */
const screenful = 14;

/** The expenses of the selected tab, loaded day by day. They load again if an expense has changed. */
export const useExpenses = () => {
  const type = useShared(CashManagerContext, ({ activeExpensesTab }) => activeExpensesTab);
  const [resets, setResets] = useState(0);
  useAppEventListener({
    eventName: appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST,
    callBack: () => setResets((before) => before + 1),
  });

  const { items: sections, ...loaded } = usePages(async (date?: string) => {
    const { first, further } = EXPENSE_LIST_REQUEST_TYPE;
    setTTIStartTime({ key: (date ? further : first).startKey });
    const { expenses, current, next } = await runGetExpensesByTypeDate({ type, date: date ?? null });
    const section = generateExpenseListDataSection({ expensesDate: current, expensesData: expenses });
    return { items: section ? [section] : [], next };
  }, `${type} ${resets}`);

  useEffect(() => {
    if (loaded.status !== 'loaded') return;
    // A start time is removed when it is reported, so this reports each request only once.
    for (const { startKey, ...componentNames } of Object.values(EXPENSE_LIST_REQUEST_TYPE)) {
      callTTIEvent({
        current_screen_name: screenNames.CashManager.CashManagerHome,
        componentName: componentNames[type],
        startTimeToInteractionKey: startKey,
        shouldRemoveTTIKey: true,
      });
    }
  }, [loaded.status, sections]);

  const rows = useMemo(() => toRows(sections), [sections]);
  // Some days have only one expense. If the list is shorter than the screen, the owner can't scroll to load more. So
  // load one more day.
  useEffect(() => {
    if (loaded.status === 'loaded' && rows.length < screenful) loaded.loadMore?.();
  }, [loaded.status, rows]);

  const count = sections.reduce((total, { data }) => total + data.length, 0);
  useEffect(() => updateCashManagerContext({ activeExpenseTabItemLength: count }), [count]);

  return { ...loaded, rows };
};
