import { useCallback, useMemo, useRef } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SukiTransaction } from '@/contract/records/customer';
import { Zoda } from '@/core/appTexts/customerBook';
import type { ScreenProps } from '@/core/feature';
import { useStoredValue } from '@/core/keyValueStore';
import { usePending } from '@/core/usePending';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { OwedSummary } from '@/storetools/components/customers/OwedSummary';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { SukiListEmptyView } from '@/storetools/components/customers/SukiListEmptyView';
import { SukiListHeader } from '@/storetools/components/customers/SukiListHeader';
import { SukiToast } from '@/storetools/components/customers/SukiToast';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { SukiCreditReminder } from '@/storetools/components/history/SukiCreditReminder';
import { TransactionHistoryBottomSheet } from '@/storetools/components/history/TransactionHistoryBottomSheet';
import { TransactionView } from '@/storetools/components/history/TransactionView';
import { useSukiReminder } from '@/storetools/components/history/useSukiReminder';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { getSukiTransactionHistory } from '@/storetools/requests/customers/creditBook';
import { useLedger } from '@/storetools/requests/customers/useLedger';
import { balanceOf, newestFirst, withEntries } from '@/storetools/rules/customers/sukiCreditTotals';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { LoadedList } from '@/ui/lists/LoadedList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SukiTransactionHistoryActivity;
const ids = customerTestIds.SUKI_UTANG_TRANSACTION_SCREEN_TEST_ID;
const prefix = ids.SUKI_UTANG_TRANSACTION_PREFIX;

const postClickButtonEvent = (current_screen_name: string, button: string) =>
  click_button({ parameters: { 'Button Name': button, current_screen_name } });

type Params = ScreenProps<'SukiTransactionHistory'>['route']['params'];

/**
 * The customer with their ledger entries. If the previous screen has already loaded the entries, this screen shows them
 * at once.
 */
const useEntries = (given: Params['contact']) => {
  const isOpening = useRef(true);
  const ledger = useLedger(
    async () => {
      const handed = isOpening.current ? given.transactions : undefined;
      isOpening.current = false;
      return { given, transactions: handed ?? (await getSukiTransactionHistory(given)).transactions };
    },
    given.phone_number,
    given,
  );
  const isRead = ledger.data?.given === given;
  const transactions = ledger.isOutdated || isRead ? ledger.data?.transactions : given.transactions;
  const contact = useMemo(() => transactions && withEntries(given, transactions), [given, transactions]);
  return { contact, status: ledger.status, reload: ledger.reload };
};

/** The page of one customer in the credit book. */
const SukiTransactionHistory = ({ route: { params }, navigation }: ScreenProps<'SukiTransactionHistory'>) => {
  const styles = useStyles();
  const { sukiHeaderPhone } = useSukiStyles();
  const { first_name, last_name, phone_number, transactionType } = params.contact;
  const { contact, ...ledger } = useEntries(params.contact);
  const outstandingDue = contact ? balanceOf(contact) : 0;
  useOpeningTime({
    screenName,
    startKey: 'TTI_START_SUKI_TRANSACTION_HISTORY',
    fromScreen: params.fromScreen,
  });

  const sheet = useRef<BottomSheet>(null);
  const isCancelled = useRef(false);
  const isDone = useRef(false);
  const { pending, waitFor } = usePending();
  const { sendReminder, showSuccessBottomSheet, setShowSuccessBottomSheet } = useSukiReminder();

  const onSendReminderPress = () => {
    setShowSuccessBottomSheet(false);
    showBottomSheetByRef(sheet);
  };
  const send = () =>
    waitFor('reminder', () =>
      sendReminder({ variables: { id: params.contact.id, amount: outstandingDue.toFixed(2) } }),
    );
  const closeBy = (pressed: typeof isDone) => () => {
    pressed.current = true;
    closeBottomSheetByRef(sheet);
  };
  const onCloseFunction = () => {
    const sheetName = showSuccessBottomSheet
      ? screenNames.TransactionHistoryReminderSuccessSheet
      : screenNames.TransactionHistoryReminderSheet;
    if (isCancelled.current) postClickButtonEvent(sheetName, ButtonNames.CANCEL);
    else if (isDone.current) {
      setShowSuccessBottomSheet(false);
      postClickButtonEvent(sheetName, ButtonNames.DONE);
    } else if (!showSuccessBottomSheet) postClickButtonEvent(sheetName, ButtonNames.HIDE);
    isCancelled.current = false;
    isDone.current = false;
  };

  const record = (isAvailCredit: boolean, componentName: string) => () => {
    if (!contact) return;
    postClickButtonEvent('Zoda Lista', componentName);
    setTTIStartTime({ key: storageKeys.TTI_START_ADD_SUKI_TRANSACTION });
    navigation.navigate('AddTransaction', { contact, isAvailCredit, outstandingDue });
  };
  const renderItem = useCallback(
    ({ item }: { item: SukiTransaction }) =>
      contact ? <TransactionView transaction={item} contact={contact} screenName={screenName} /> : null,
    [contact],
  );
  const entries = useMemo(() => contact && newestFirst(contact.transactions), [contact]);
  const { magpautang, nagbayad } = Zoda.titles;
  const isPayment = transactionType === Zoda.transactionTypes.payment;

  return (
    <SukiFrame
      title={`${first_name} ${last_name}`.trim()}
      titleID={prefix + ids.NAME_TXT}
      screenName={screenName}
      heading={
        <>
          <Text style={sukiHeaderPhone} {...getFullStoryClass()}>
            {formatMobileNumber3Parts(phone_number.slice(1)) ?? phone_number}
          </Text>
          {ledger.status !== 'failed' && (
            <OwedSummary
              label={texts.TOTAL_OWED}
              amount={contact && outstandingDue}
              amountID={prefix + ids.TOTAL_TXT}
            />
          )}
        </>
      }
      foot={
        <View style={styles.buttons}>
          <LargeButton
            isPlain
            label={magpautang}
            onPress={record(true, magpautang)}
            isDisabled={!contact}
            buttonStyles={[styles.button, styles.outlined]}
            maxFontSizeMultiplier={1.3}
            buttonTestID={prefix + ids.LEND_BTN}
          />
          <LargeButton
            label={nagbayad}
            onPress={record(false, nagbayad)}
            isDisabled={!contact}
            buttonStyles={styles.button}
            maxFontSizeMultiplier={1.3}
            buttonTestID={prefix + ids.PAYMENT_BTN}
          />
        </View>
      }
    >
      <LoadedList
        loaded={ledger}
        data={entries}
        keyExtractor={({ documentId }) => documentId}
        renderItem={renderItem}
        ListHeaderComponent={
          <>
            {outstandingDue > 0 && <SukiCreditReminder onPress={onSendReminderPress} />}
            <SukiListHeader showHeader headerTitle={texts.HISTORY} />
          </>
        }
        empty={<SukiListEmptyView text={Zoda.transactionHistory.emptyView} />}
        failedText={texts.LEDGER_NOT_LOADED}
      />
      <SukiToast flag="showAddTransactionToast" title={isPayment ? texts.PAYMENT_SAVED : texts.CREDIT_SAVED} />
      <SukiToast flag="showEditTransactionToast" title={texts.EDIT_SAVED} />
      <TransactionHistoryBottomSheet
        ref={sheet}
        showSuccessBottomSheet={showSuccessBottomSheet}
        firstName={first_name || last_name}
        storeName={String(useStoredValue(storageKeys.STORE_NAME))}
        dueAmount={outstandingDue}
        isSending={pending !== ''}
        onDonePress={closeBy(isDone)}
        onPressSend={send}
        onPressCancel={closeBy(isCancelled)}
        onCloseFunction={onCloseFunction}
      />
    </SukiFrame>
  );
};

export default SukiTransactionHistory;

const useStyles = createStyles((theme) => ({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 8 },
  outlined: { borderWidth: 1, borderColor: theme.primaryBase },
}));
