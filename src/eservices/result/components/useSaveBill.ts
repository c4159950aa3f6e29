import { useEffect } from 'react';
import { TransactionBookType } from '@/contract/eServices';
import type { PaymentInProgress } from '@/contract/records/payment';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { isBillers } from '@/core/eServices/serviceTests';
import { appEventChannels, emitAppEvent } from '@/core/events';
import type { Screens } from '@/core/routes';
import { useAddSukiTransaction } from '@/eservices/requests/book';
import { readForm } from '@/eservices/rules/billForm';
import { sukiTransactionsMapToKeyValues } from '@/storetools/rules/customers/formFields';

/** Saves the account of a paid bill, so that the form can suggest it the next time. */
export const useSaveBill = (result: Screens['TransactionStatusScreen'], purchase: PaymentInProgress) => {
  const { runAddSukiTransaction } = useAddSukiTransaction({
    onCompleted: () => emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST),
  });
  useEffect(() => {
    const { eServiceType, statusInfo, uniqueIdentifier } = result;
    const isPaid = isBillers(eServiceType) && statusInfo?.status === TRANSACTION_STATUS.SUCCESSFUL;
    if (!isPaid || !uniqueIdentifier || purchase.isSukiTransactionSaved) return;
    const { id, name, form_fields, unique_identifier_field } = purchase.selectedMerchant ?? {};
    runAddSukiTransaction({
      key: String(uniqueIdentifier),
      fields: sukiTransactionsMapToKeyValues({
        formFields: readForm(form_fields).map(({ value, ...field }) => ({ ...field, value: String(value ?? '') })),
        allowedFormFields: unique_identifier_field ? [unique_identifier_field] : [],
        uniqueIdentifierKey: unique_identifier_field,
      }),
      service: { merchant_id: String(id ?? ''), name, type: TransactionBookType.BILLS_BOOK },
    });
  }, [result.statusInfo?.status]);
};
