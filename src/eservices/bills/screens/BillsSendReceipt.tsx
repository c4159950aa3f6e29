import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { setTTIStartTime } from '@/analytics/timing';
import { currentPurchase, startPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ReceiptOption } from '@/contract/records/biller';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { ScreenProps } from '@/core/feature';
import type { Navigation } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { logClickPopUpButtonEvent, reportConfirmSheet, reportReceipts } from '@/eservices/bills/components/billEvents';
import { CommsOption } from '@/eservices/bills/components/CommsOption';
import { ConfirmBillSheet } from '@/eservices/bills/components/ConfirmBillSheet';
import { useGetCommsOptions } from '@/eservices/bills/requests/billRequests';
import { billSums, confirmedBill } from '@/eservices/bills/rules/billSums';
import { chosenReceipts, openOptions } from '@/eservices/bills/rules/receiptOptions';
import { billTexts as texts } from '@/eservices/bills/texts';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { ProviderTitle } from '@/eservices/components/ProviderTitle';
import { readForm } from '@/eservices/rules/billForm';
import { getSukiContactNumberInFormFields } from '@/storetools/rules/customers/formFields';
import { CommsOptionsLoader } from '@/ui/loaders/CommsOptionsLoader';
import { LoadedView } from '@/ui/loaders/LoadedView';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SendReceiptScreen;

interface ReceiptChoiceProps {
  offered: readonly ReceiptOption[];
  purchase: PaymentInProgress;
  navigation: Navigation;
}

const ReceiptChoice = ({ offered, purchase, navigation }: ReceiptChoiceProps) => {
  const styles = useStyles();
  const { selectedMerchant: biller = {} } = purchase;
  const fields = readForm(biller.form_fields);
  const [options, setOptions] = useState(() =>
    openOptions(offered, getSukiContactNumberInFormFields(fields as readonly { key: string; value?: string }[]) ?? ''),
  );
  const { chosen, smsFee, isComplete } = chosenReceipts(options);
  const sums = billSums(biller, fields, smsFee);
  const sheet = useRef<BottomSheet>(null);

  const change = (item: ReceiptOption, position: number) =>
    setOptions((now) => now.map((option, index) => (index === position ? { ...option, ...item } : option)));

  const confirm = () => {
    closeBottomSheetByRef(sheet);
    logClickPopUpButtonEvent(biller, ButtonNames.CONFIRM, 'PRIMARY', screenName);
    const receipts = chosen.map(({ comms_type, value, cost }) => ({ comms_type, value, cost }));
    // If a payment was refused since this screen opened, it has used up the reference that the screen knows.
    const { reference } = currentPurchase();
    dispatch(startPurchase({ ...confirmedBill(purchase, sums, receipts), reference }));
    reportReceipts(biller, options, sums.bill);
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigation.navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
  };
  const edit = () => {
    logClickPopUpButtonEvent(biller, ButtonNames.EDIT_DETAILS, 'SECONDARY', screenName);
    closeBottomSheetByRef(sheet);
  };
  const open = () => {
    reportConfirmSheet(biller, screenName);
    showBottomSheetByRef(sheet);
  };
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.title} accessibilityRole="header">
          {texts.HOW_TO_SEND}
        </Text>
        {options.map((option, index) => (
          <CommsOption
            key={option.id}
            item={option}
            position={index}
            onDataFilled={change}
            commsOptionID="bill-receipt"
          />
        ))}
      </ScrollView>
      <EntryFoot
        isComplete={isComplete}
        hint={texts.CHOOSE_RECEIPT}
        onPress={open}
        testID="bill-receipt-continue-btn"
      />
      <ConfirmBillSheet
        sheetRef={sheet}
        biller={biller}
        fields={fields}
        sums={sums}
        receipts={chosen}
        onConfirm={confirm}
        onEdit={edit}
      />
    </>
  );
};

/** Asks where to send the receipt of a bill. */
const BillsSendReceipt = ({ navigation }: ScreenProps<'BillsSendReceipt'>) => {
  const styles = useStyles();
  const [purchase] = useState(usePaymentDetailsSelector().selectedMerchantData);
  const { selectedMerchant: biller } = purchase;
  const options = useGetCommsOptions();
  const isLost = biller?.form_fields === undefined;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
  if (isLost) return null;
  return (
    <SimpleTemplate
      customMidTextComponent={() => <ProviderTitle {...biller} />}
      screenName={screenName}
      showCartButton={false}
    >
      <LoadedView
        loaded={options}
        failedText={texts.OPTIONS_NOT_LOADED}
        skeleton={<CommsOptionsLoader />}
        style={styles.content}
      >
        {(offered) => <ReceiptChoice offered={offered} purchase={purchase} navigation={navigation} />}
      </LoadedView>
    </SimpleTemplate>
  );
};

export default BillsSendReceipt;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingTop: 8, paddingHorizontal: 14, paddingBottom: 24 },
  title: { ...Typography.boldText, paddingBottom: 8, fontSize: 20, lineHeight: 28, color: theme.textHigh },
}));
