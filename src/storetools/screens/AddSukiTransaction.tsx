import { useState } from 'react';
import { ScrollView } from 'react-native';
import { save_suki_credit_transaction } from '@/analytics/events/customers';
import { view_popup } from '@/analytics/events/popups';
import { callTTIEvent, getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { Zoda } from '@/core/appTexts/customerBook';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { uniqueId } from '@/platform/device/uniqueId';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { useForm } from '@/storetools/components/customers/useForm';
import { EntryFields } from '@/storetools/components/entries/EntryFields';
import { NotSaved } from '@/storetools/components/entries/NotSaved';
import { SavingModal } from '@/storetools/components/entries/SavingModal';
import { customerTestIds } from '@/storetools/customerTestIds';
import { sukiCreditLedger, whyNotSaved } from '@/storetools/requests/customers/sukiCreditLedger';
import { type EntryForm, newEntry } from '@/storetools/rules/customers/ledgerEntries';
import { withEntries } from '@/storetools/rules/customers/sukiCreditTotals';
import { setShowAddTransactionToast } from '@/storetools/state/sukiToastSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';

const current_screen_name = screenNames.AddSukiTransactionActivity;
const ids = customerTestIds.SUKI_UTANG_CREDIT_SCREEN_TEST_ID;
const { SUKI_UTANG_PAY_PREFIX } = customerTestIds.SUKI_UTANG_PAY_SCREEN_TEST_ID;

/** A form for a new entry of the ledger. The entry is either a purchase on credit or a payment. */
const AddSukiTransaction = ({ route: { params }, navigation }: ScreenProps<'AddSukiTransaction'>) => {
  const styles = useSukiStyles();
  const { contact, isAvailCredit = false, outstandingDue } = params;
  // The number of the customer's entries is part of the name, so that the draft ends when the ledger has its entry.
  const draft = `${isAvailCredit ? 'debt' : 'payment'} ${contact.phone_number} ${contact.transactions.length}`;
  /**
   * The id of the new entry. If the server's answer is lost and the owner saves again, the id stays the same. So the
   * ledger gets only one entry.
   */
  const [documentId, , setIdUsed] = useDraft(`id of ${draft}`, uniqueId);
  const [failure, setFailure] = useState('');
  const { pending, waitFor } = usePending();
  const end = useSingleEnd();
  const { control, setFocus, handleSubmit, setSaved } = useForm<EntryForm>(draft, {
    amount: '',
    date: isAvailCredit ? '' : formatDate(new Date(), dateFormats.ll),
    otherDetails: '',
  });

  const save = async (form: EntryForm) => {
    setFailure('');
    const transaction = newEntry({ form, phone_number: contact.phone_number, isAvailCredit, outstandingDue });
    const startTime = getCurrentTime();
    const transaction_type = isAvailCredit ? 'Pautang' : 'Payment';
    save_suki_credit_transaction({ parameters: { ...transaction, transaction_type, current_screen_name } });
    try {
      const stored = await sukiCreditLedger.addSukiTransaction({ transaction, documentId });
      setSaved();
      setIdUsed();
      const names = ttiComponentNames.ADD_SUKI_TRANSACTION;
      callTTIEvent({
        current_screen_name: screenNames.SukiAddTransactionActivity,
        previousScreenName: screenNames.SukiAddTransactionActivity,
        startTime,
        componentName: isAvailCredit ? names.completeCreditTransactionSave : names.completeDebitTransactionSave,
      });
      setTTIStartTime({ key: storageKeys.TTI_START_SUKI_TRANSACTION_HISTORY });
      const popup_name = isAvailCredit ? popUpNames.UmutangTransactionSaved : popUpNames.NagbayadTransactionSaved;
      view_popup({ parameters: { popup_name, current_screen_name } });
      const { pautang, payment } = Zoda.transactionTypes;
      const transactionType = isAvailCredit ? pautang : payment;
      const earlier = contact.transactions.filter((entry) => entry.documentId !== documentId);
      end(() => {
        dispatch(setShowAddTransactionToast(true));
        navigation.navigate('TransactionHistory', {
          contact: { ...withEntries(contact, [...earlier, stored]), transactionType },
          fromScreen: screenNames.SukiAddTransactionActivity,
        });
      });
    } catch (error) {
      setFailure(whyNotSaved(error));
    }
  };

  const testID = isAvailCredit ? ids.SUKI_UTANG_CREDIT_PREFIX : SUKI_UTANG_PAY_PREFIX;
  return (
    <SukiFrame
      title={isAvailCredit ? Zoda.titles.magpautang : Zoda.titles.nagbayad}
      titleID={testID + ids.HEADER_TXT}
      screenName={current_screen_name}
      testID={testID}
      foot={
        <>
          <NotSaved reason={failure} testID={testID + ids.FAILURE_TXT} />
          <LargeButton
            label={appStrings.SAVE}
            onPress={handleSubmit((form) => waitFor('save', () => save(form)))}
            buttonTestID={testID + ids.SAVE_BTN}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.sukiFormContainer} keyboardShouldPersistTaps="handled">
        <EntryFields control={control} setFocus={setFocus} isCredit={isAvailCredit} autoFocus testID={testID} />
      </ScrollView>
      <SavingModal isShown={pending !== ''} />
    </SukiFrame>
  );
};

export default AddSukiTransaction;
