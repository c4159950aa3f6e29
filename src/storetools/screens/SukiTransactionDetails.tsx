import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { edit_suki_lista_transaction, save_suki_lista_changes } from '@/analytics/events/customers';
import { click_button } from '@/analytics/events/popups';
import { callTTIEvent, getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { useForm } from '@/storetools/components/customers/useForm';
import { EntryDetails } from '@/storetools/components/entries/EntryDetails';
import { EntryFields } from '@/storetools/components/entries/EntryFields';
import { NotSaved } from '@/storetools/components/entries/NotSaved';
import { SavingModal } from '@/storetools/components/entries/SavingModal';
import { SukiListaTransactionDetailsBottomSheet } from '@/storetools/components/entries/SukiListaTransactionDetailsBottomSheet';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { sukiCreditLedger, whyNotSaved } from '@/storetools/requests/customers/sukiCreditLedger';
import {
  changedFieldsOf,
  corrected,
  type EntryForm,
  isCredit,
  toForm,
} from '@/storetools/rules/customers/ledgerEntries';
import { withEntries } from '@/storetools/rules/customers/sukiCreditTotals';
import { setShowEditTransactionToast } from '@/storetools/state/sukiToastSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

const current_screen_name = screenNames.SukiTransactionDetailsActivity;
const names = ttiComponentNames.SUKI_TRANSACTION_DETAILS;
const ids = customerTestIds.SUKI_TRANSACTION_DETAILS_SCREEN_TEST_ID;
const testID = ids.SUKI_TRANSACTION_DETAILS_PREFIX;

/** One entry of the ledger. The owner can correct it here. */
const SukiTransactionDetails = ({ route: { params }, navigation }: ScreenProps<'SukiTransactionDetails'>) => {
  const styles = useSukiStyles();
  const { transaction, contact } = params;
  const [failure, setFailure] = useState('');
  const { pending, waitFor } = usePending();
  const end = useSingleEnd();
  const sheet = useRef<BottomSheet>(null);
  const { control, isChanged, setFocus, handleSubmit } = useForm<EntryForm>(
    `entry ${transaction.documentId}`,
    toForm(transaction),
  );
  const [isEditing, setEditing] = useState(isChanged);
  useOpeningTime({
    screenName: current_screen_name,
    startKey: 'TTI_START_SUKI_TRANSACTION_DETAILS',
    componentName: names.transactionDetailsScreen,
    fromScreen: screenNames.SukiTransactionHistoryActivity,
  });

  const edit = () => {
    edit_suki_lista_transaction({ parameters: { ...transaction, current_screen_name } });
    setEditing(true);
  };
  const save = async (form: EntryForm) => {
    setFailure('');
    const entry = corrected(transaction, form);
    save_suki_lista_changes({ parameters: entry });
    try {
      await sukiCreditLedger.updateSukiTransaction({ transaction: changedFieldsOf(transaction, entry) });
      callTTIEvent({
        current_screen_name,
        previousScreenName: current_screen_name,
        componentName: names.transactionSaveSuccessDialog,
        startTime: getCurrentTime(),
      });
      const others = contact.transactions.filter(({ documentId }) => documentId !== entry.documentId);
      setTTIStartTime({ key: storageKeys.TTI_START_SUKI_TRANSACTION_HISTORY });
      end(() => {
        dispatch(setShowEditTransactionToast(true));
        navigation.navigate('TransactionHistory', {
          contact: withEntries(contact, [...others, entry]),
          fromScreen: current_screen_name,
        });
      });
    } catch (error) {
      setFailure(whyNotSaved(error));
    }
  };

  const onPressBack = () => {
    dismissKeyboard();
    if (isChanged) showBottomSheetByRef(sheet);
    else navigation.goBack();
  };
  const report = (button: string) => click_button({ parameters: { 'Button Name': button, current_screen_name } });

  return (
    <SukiFrame
      title={appStrings.TRANSACTION_DETAILS}
      screenName={current_screen_name}
      onPressBack={onPressBack}
      testID={testID}
      foot={
        <>
          <NotSaved reason={failure} />
          <LargeButton
            label={isEditing ? appStrings.SAVE : appStrings.EDIT}
            onPress={isEditing ? handleSubmit((form) => waitFor('save', () => save(form))) : edit}
            isDisabled={isEditing && !isChanged}
            buttonTestID={testID + ids.EDIT_BTN}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.sukiFormContainer} keyboardShouldPersistTaps="handled">
        {isEditing ? (
          <EntryFields control={control} setFocus={setFocus} isCredit={isCredit(transaction)} testID={testID} />
        ) : (
          <EntryDetails transaction={transaction} />
        )}
      </ScrollView>
      <SavingModal isShown={pending !== ''} />
      <SukiListaTransactionDetailsBottomSheet
        ref={sheet}
        onPressDiscard={() => {
          report(ButtonNames.DISCARD_CHANGES);
          navigation.goBack();
        }}
        onPressCancel={() => {
          report(ButtonNames.CANCEL_CHANGES);
          closeBottomSheetByRef(sheet);
        }}
      />
    </SukiFrame>
  );
};

export default SukiTransactionDetails;
