import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { confirm_eserv_order, enter_cashin_amount, enter_gcash_amount } from '@/analytics/events/eservices';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { startPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { FormFieldType } from '@/contract/eServices';
import { popUpNames, useCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { FormField } from '@/contract/records/form';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { amountErrors, enteredCashIn, withAmountError } from '@/eservices/cashIn/rules/cashInEntry';
import { cashInTexts as texts } from '@/eservices/cashIn/texts';
import { DynamicView } from '@/eservices/components/DynamicView';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { openPaymentAfterSheet } from '@/eservices/components/openPaymentAfterSheet';
import { ProviderTitle } from '@/eservices/components/ProviderTitle';
import { ConfirmDetailsBottomSheet } from '@/eservices/load/components/ConfirmDetailsBottomSheet';
import { useSpendable } from '@/eservices/requests/useSpendable';
import {
  checkAndEnableCheckoutButton,
  fetchBillerAmount,
  getOwnNumber,
  missingHint,
  readForm,
} from '@/eservices/rules/billForm';
import { draftOf } from '@/eservices/rules/draftOf';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';

const current_screen_name = screenNames.LOAD_ACTIVITY;
const use_case = useCases.EWalletCashIn;
const popup_name = popUpNames.ConfirmEservDetails;

/** Asks whose e-wallet gets the customer's cash, and how much. */
const EWalletTopUpScreen = ({ route: { params }, navigation }: ScreenProps<'EWalletTopUpScreen'>) => {
  const styles = useStyles();
  const { selectedMerchantData } = usePaymentDetailsSelector();
  // Keep this purchase, because the owner may begin another one before this screen closes.
  const [purchase] = useState(selectedMerchantData);
  const { selectedMerchant: wallet = {}, name: provider, eService } = purchase;
  const [fields, setFields] = useDraft(draftOf(purchase), () => readForm(wallet.form_fields));
  const [ownNumber] = useState(getOwnNumber);
  const [isComplete, setComplete] = useState(() => checkAndEnableCheckoutButton(fields, ownNumber));
  const [isShort, setShort] = useState(false);
  const spendable = useSpendable(eService);
  const sheet = useRef<BottomSheet>(null);

  // If the browser has reloaded the page, the app no longer knows the wallet.
  const isLost = wallet.wallet_id === undefined;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
  if (isLost) return null;

  const onDataFilled = (isFilled: boolean, changed: readonly FormField[], position: number) => {
    const { balance, range } = amountErrors(fetchBillerAmount(changed), wallet, spendable);
    const isOfAmount = changed[position]?.key === FormFieldType.AMOUNT;
    setFields(withAmountError(changed, [balance, range].filter(Boolean).join(' ')));
    setComplete(isFilled && !(isOfAmount && (balance || range)));
    // Open the dialog only if the previous amount was within the balance. Otherwise it would open with each digit.
    if (isOfAmount && balance && !amountErrors(fetchBillerAmount(fields), wallet, spendable).balance) setShort(true);
  };

  const goOn = () => {
    const amount = fetchBillerAmount(fields);
    if (!amount) return;
    const { balance, range } = amountErrors(amount, wallet, spendable);
    if (range) return Toast({ message: range });
    if (balance) return setShort(true);
    dispatch(startPurchase(enteredCashIn(purchase, fields)));
    enter_cashin_amount({ parameters: { use_case, provider, current_screen_name } });
    view_popup({ parameters: { popup_name, use_case, provider, current_screen_name } });
    showBottomSheetByRef(sheet);
  };

  const confirm = () => {
    closeBottomSheetByRef(sheet);
    const amount = roundNumberToTwoDecimals(fetchBillerAmount(fields));
    const about = { use_case, provider, current_screen_name };
    enter_gcash_amount({ parameters: { ...about, service: eService, amount, id: wallet.wallet_id } });
    confirm_eserv_order({ parameters: { ...about, order_details: amount } });
    openPaymentAfterSheet();
  };
  const edit = () => {
    const button = { button_name: ButtonNames.EDIT_DETAILS, popup_button_type: 'SECONDARY' };
    click_popup_button({ parameters: { ...button, popup_name, use_case, provider, current_screen_name } });
    closeBottomSheetByRef(sheet);
  };
  const close = () => {
    close_popup({ parameters: { popup_name, use_case, current_screen_name } });
    closeBottomSheetByRef(sheet);
  };
  return (
    <SimpleTemplate
      customMidTextComponent={() => <ProviderTitle name={provider} image={wallet.image_url} />}
      screenName={current_screen_name}
      showCartButton={false}
    >
      {fields.length ? (
        <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
          <Text style={styles.title} accessibilityRole="header">
            {texts.WHO_AND_HOW_MUCH}
          </Text>
          <DynamicView
            formFields={fields}
            onDataFilled={onDataFilled}
            screenName={current_screen_name}
            provider={provider}
            dynamicViewID="cash-in"
          />
        </ScrollView>
      ) : (
        <ZTEmptyList message={texts.NO_FORM} />
      )}
      <EntryFoot
        isComplete={isComplete && fields.length > 0}
        hint={missingHint(fields, ownNumber)}
        onPress={goOn}
        testID="cash-in-continue-btn"
      />
      <ConfirmDetailsBottomSheet
        sheetRef={sheet}
        selectedLoadData={selectedMerchantData}
        handleConfirmButton={confirm}
        handleEditButton={edit}
        handleBottomSheetClose={close}
        screeName={current_screen_name}
        popUpName={popup_name}
        ttiTimeStart={params.ttiTimeStart}
        bottomSheetId="confirm-cash-in"
      />
      {isShort && <WalletTopUpModal showTopUpModal setShowTopUpModal={setShort} category={use_case} />}
    </SimpleTemplate>
  );
};

export default EWalletTopUpScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  form: { paddingTop: 8, paddingHorizontal: 14, paddingBottom: 24 },
  title: { ...Typography.boldText, paddingBottom: 12, fontSize: 20, lineHeight: 28, color: theme.textHigh },
}));
