import { useEffect, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { useDraftElsewhere } from '@/core/drafts';
import { appEventChannels, emitAppEvent } from '@/core/events';
import type { Navigation } from '@/core/navigation';
import { useSingleEnd } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import {
  runAddStoreExpense,
  runDeleteFutureExpense,
  runUpdateFutureExpenseAPI,
} from '@/storetools/requests/cashManager/cashManagerRequests';
import { asksForDetails, expenseFormErrors } from '@/storetools/rules/cashManager/expenseForm';
import {
  CashManagerContext,
  clearCashManagerExpenseForm,
  readExpenseForm,
  updateCashManagerContext,
  updateCashManagerFormErrors,
} from '@/storetools/state/cashManagerContext';
import { Toast } from '@/ui/overlays/Toast';

const names = screenNames.CashManager;

const draftName = () => `expense ${CashManagerContext.get().formId ?? ''}`;

/** Saves or deletes the expense in the form. The list of expenses loads again, even after a failure. */
export const useExpenseForm = (isEdit: boolean, navigation: Navigation) => {
  const { pending, waitFor } = usePending();
  const end = useSingleEnd();
  const [draft] = useState(draftName);
  const setSaved = useDraftElsewhere(draft, { read: readExpenseForm, restore: updateCashManagerContext });
  useEffect(
    () => () => {
      // Don't clear the form if it already contains another expense.
      if (draftName() !== draft) return;
      clearCashManagerExpenseForm();
      updateCashManagerContext({ formErrors: null });
    },
    [],
  );

  const finish = async (request: Promise<unknown>, message: string, fromScreen?: string) => {
    const isDone = await request.then(
      () => true,
      () => false,
    );
    emitAppEvent(appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST);
    if (!isDone) return;
    setSaved();
    Toast({ message, kind: 'good' });
    end(() => navigation.navigate('CashManagerHome', { fromScreen }));
  };

  const save = async () => {
    const form = CashManagerContext.get();
    const { formAmount, formDate, formDateType, formCategory, formCategoryDetails, formId } = form;
    click_button({
      parameters: {
        'Button Name': texts.SAVE_EXPENSE,
        amount: formAmount ?? '',
        date: formDate ?? '',
        date_type: formDateType ?? '',
        category: formCategory ?? '',
        category_details: formCategoryDetails ?? '',
        current_screen_name: names.CashManagerExpenseForm,
      },
    });
    setTTIStartTime({ key: storageKeys[isEdit ? 'TTI_START_EDIT_CASH_EXPENSE' : 'TTI_START_ADD_CASH_EXPENSE'] });
    const errors = expenseFormErrors(form);
    updateCashManagerFormErrors(errors);
    if (Object.values(errors).some(Boolean)) return;

    const expense = {
      amount: formAmount ?? '',
      type: formDateType,
      date: formDate,
      category: formCategory,
      details: asksForDetails(formCategory) ? formCategoryDetails : null,
    };
    if (!isEdit) return finish(runAddStoreExpense(expense), texts.SAVED, names.CashManagerAddExpense);
    if (!formId) return;
    const change = { ...expense, expenseId: formId, deleteDate: form.formPreEditDate };
    return finish(runUpdateFutureExpenseAPI(change), texts.SAVED, names.CashManagerEditExpense);
  };

  const remove = async () => {
    const { formId, formPreEditDate } = CashManagerContext.get();
    if (formId) await finish(runDeleteFutureExpense({ expenseId: formId, date: formPreEditDate }), texts.DELETED);
  };

  return {
    isSaving: pending === 'save',
    isDeleting: pending === 'remove',
    save: () => waitFor('save', save),
    remove: () => waitFor('remove', remove),
  };
};
