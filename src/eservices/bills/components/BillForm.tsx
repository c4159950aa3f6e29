import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { TransactionBookType } from '@/contract/eServices';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { BillSuggestion, FormField } from '@/contract/records/form';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useDraft } from '@/core/drafts';
import type { Navigation } from '@/core/navigation';
import type { StartTime } from '@/core/routes';
import { fillFromCode } from '@/eservices/bills/rules/billEntry';
import { billTexts as texts } from '@/eservices/bills/texts';
import { DynamicView } from '@/eservices/components/DynamicView';
import { BillsErrorModal } from '@/eservices/components/form/BillsErrorModal';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { useGetSukiTransactions } from '@/eservices/requests/book';
import {
  checkAndEnableCheckoutButton,
  fillFromSuggestion,
  filterBillsAutoSuggestionData,
  getOwnNumber,
  missingHint,
} from '@/eservices/rules/billForm';
import { draftOf } from '@/eservices/rules/draftOf';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';
import { ConfirmBillSheet } from './ConfirmBillSheet';
import { useBillCheckout } from './useBillCheckout';

interface BillFormProps {
  views: readonly FormField[];
  purchase: PaymentInProgress;
  navigation: Navigation;
  ttiTimeStart?: StartTime;
}

const screenName = screenNames.BillerPaymentActivity;

/** The form of one bill. The owner types, scans the bill's code, or picks an earlier bill of the customer. */
export const BillForm = ({ views, purchase, navigation, ttiTimeStart }: BillFormProps) => {
  const { selectedMerchant: biller = {} } = purchase;
  const [fields, setFields] = useDraft(draftOf(purchase), views);
  const [ownNumber] = useState(getOwnNumber);
  const { sheet, sums, ...checkout } = useBillCheckout(purchase, fields, navigation);

  const { runGetSukiTransactions } = useGetSukiTransactions({
    onCompleted: (suggestionList) => {
      const uniqueIdentifierField = biller.unique_identifier_field;
      const autoSuggestData = filterBillsAutoSuggestionData({ suggestionList, uniqueIdentifierField });
      if (!autoSuggestData.length) return;
      setFields((now) =>
        now.map((field) => (field.key === uniqueIdentifierField ? { ...field, autoSuggestData } : field)),
      );
    },
  });
  useEffect(() => {
    runGetSukiTransactions({ billerId: String(biller.id ?? ''), type: TransactionBookType.BILLS_BOOK });
  }, []);

  const setQRDataToViews = (text: string, isSuggestion?: boolean, suggestion?: BillSuggestion) => {
    if (isSuggestion) return setFields((now) => fillFromSuggestion(now, suggestion));
    const filled = fillFromCode(fields, text);
    if (filled.some((field, index) => field !== fields[index])) return setFields(filled);
    checkout.tell({ title: texts.GENERIC_ERROR_TITLE, message: texts.GENERIC_ERROR_MESSAGE });
  };

  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <DynamicView
          formFields={fields}
          onDataFilled={(_, changed) => setFields(changed)}
          setQRData={setQRDataToViews}
          billerID={biller.id}
          screenName={screenName}
          provider={biller.name}
          ttiTimeStart={ttiTimeStart}
          dynamicViewID="bill"
        />
      </ScrollView>
      <EntryFoot
        isComplete={checkAndEnableCheckoutButton(fields, ownNumber)}
        hint={missingHint(fields, ownNumber)}
        onPress={checkout.checkOut}
        testID="bill-continue-btn"
      />
      <ConfirmBillSheet
        sheetRef={sheet}
        biller={biller}
        fields={fields}
        sums={sums}
        showsSmsFee={checkout.isVoucher}
        onConfirm={checkout.confirm}
        onEdit={checkout.edit}
      />
      {checkout.problem && (
        <BillsErrorModal
          {...checkout.problem}
          onTryAgainClicked={() => checkout.tell(undefined)}
          screenName={screenName}
          provider={biller.name}
        />
      )}
      {checkout.isShort && (
        <WalletTopUpModal showTopUpModal setShowTopUpModal={checkout.closeShort} category={useCases.PayBills} />
      )}
      <LoadingModal show={Boolean(checkout.pending)} message={checkout.pending} onCloseModal={checkout.leave} />
    </>
  );
};

const styles = { page: { flex: 1 }, form: { paddingTop: 8, paddingHorizontal: 14, paddingBottom: 24 } } as const;
