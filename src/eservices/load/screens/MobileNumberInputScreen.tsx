import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { enter_customer_number_telco } from '@/analytics/events/eservices';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { MobileNumberPrefix } from '@/auth/components/MobileNumberPrefix';
import { changePurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { popUpNames, useCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { PROMO_TYPE_SUKI } from '@/contract/promotions';
import type { SukiRecord } from '@/contract/records/customer';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { EDIT_MOBILE_NUMBER_MESSAGES } from '@/core/appTexts/security';
import { isTelcoCategory, isWallets } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { usePending } from '@/core/usePending';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { ConfirmDetailsBottomSheet } from '@/eservices/load/components/ConfirmDetailsBottomSheet';
import { MySukiCustomersList } from '@/eservices/load/components/MySukiCustomersList';
import { openSalePayment } from '@/eservices/load/components/openSalePayment';
import { findStoreAccount } from '@/eservices/load/requests/findStoreAccount';
import { isNumberComplete, isPossibleNumber, numberOf, savedEntry } from '@/eservices/load/rules/customerNumber';
import { loadTexts as texts } from '@/eservices/load/texts';
import { isByMobileNumber } from '@/eservices/rules/customerNumber';
import { isFromQuickLoad } from '@/eservices/rules/processing';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { tellFailure } from '@/services/requests/tellFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.LOAD_ACTIVITY;
/** The id of the e-wallet that sends money to other stores. */
const storeWallet = '1';

/** Asks who gets the load. The owner types a number or picks one of the store's customers. */
const MobileNumberInputScreen = ({ route: { params }, navigation }: ScreenProps<'MobileNumberInputScreen'>) => {
  const styles = useStyles();
  const purchase = usePaymentDetailsSelector().selectedMerchantData;
  const { eService = '', selectedMerchant: provider = {} } = purchase;
  const [entry, setEntry] = useState({ text: '', sukiName: '', error: '' });
  const isMobile = isByMobileNumber(provider);
  const { fromQuickLoad, quickAccessState } = params;
  const sheet = useRef<BottomSheet>(null);
  const { pending, waitFor } = usePending();

  const pick = ({ phone_number, first_name, last_name }: SukiRecord) => {
    const text = savedEntry(provider, phone_number);
    if (text) setEntry({ text, sukiName: [first_name, last_name].filter(Boolean).join(' '), error: '' });
    dismissKeyboard();
  };

  const useCase = isTelcoCategory(provider.category) ? useCases.BuyLoad : useCases.GamingAndEPins;
  const popUp = { popup_name: popUpNames.ConfirmEservDetails, use_case: useCase, provider: provider.name };

  const goOnWith = (inputNumber: string, account?: Numeric) => {
    if (!isWallets(eService)) {
      const state = isFromQuickLoad(fromQuickLoad);
      const parameters = { provider: provider.name, use_case: useCase, current_screen_name: screenName, state };
      enter_customer_number_telco({ parameters });
    }
    const who = { sukiName: entry.sukiName, inputNumber, toAccountId: account ? String(account) : inputNumber };
    changePurchase({ ...who, category: provider.category ?? '', billingStatus: 1 });
    if (purchase.promotionType !== PROMO_TYPE_SUKI) {
      return navigation.navigate('SelectSKUScreen', { ttiTimeStart: getCurrentTime(), fromQuickLoad });
    }
    view_popup({ parameters: { ...popUp, current_screen_name: screenName } });
    showBottomSheetByRef(sheet);
  };

  const goOn = () => {
    if (!isNumberComplete(provider, entry.text)) return Toast({ message: texts.INVALID_NUMBER_MESSAGE });
    if (!isPossibleNumber(provider, entry.text)) {
      return setEntry({ ...entry, error: EDIT_MOBILE_NUMBER_MESSAGES.INVALID_NUMBER_ERROR });
    }
    const inputNumber = numberOf(provider, entry.text);
    const staged = { mobileNumber: entry.text, provider: provider.key || provider.id };
    keyValueStore.set(storageKeys.STAGED_TELCO_MY_SUKI_CUSTOMER, JSON.stringify(staged));
    if (!isWallets(eService) || purchase.id !== storeWallet) return goOnWith(inputNumber);
    // Refuse the store's own number, because this e-wallet only sends money to other stores.
    const mobileNumber = prefixMobileNumberWith0(inputNumber);
    if (mobileNumber === keyValueStore.get(storageKeys.CONTACT_NO)) {
      return Toast({ message: texts.CAN_NOT_LOAD(provider.name ?? ''), isShort: false });
    }
    waitFor('store', async (isAwaited) => {
      const account = await findStoreAccount(mobileNumber).catch(
        (failure) => void (isAwaited() && tellFailure(failure)),
      );
      if (isAwaited()) goOnWith(inputNumber, account);
    });
  };

  const confirm = () => {
    closeBottomSheetByRef(sheet);
    openSalePayment({ screenName, useCase, state: quickAccessState, quickAccessState });
  };
  const edit = () => {
    const button = { button_name: ButtonNames.EDIT_DETAILS, popup_button_type: 'SECONDARY' };
    click_popup_button({ parameters: { ...popUp, ...button, current_screen_name: screenName } });
    closeBottomSheetByRef(sheet);
  };

  return (
    <SimpleTemplate headerTitle={provider.name} screenName={screenName} showCartButton={false}>
      <View style={styles.page}>
        <Text style={styles.title} accessibilityRole="header">
          {isMobile
            ? isTelcoCategory(provider.category)
              ? texts.WHOSE_NUMBER
              : texts.WHOSE_PURCHASE
            : texts.WHOSE_ACCOUNT}
        </Text>
        <ZTTextInput
          label={isMobile ? texts.MOBILE_NUMBER : texts.ACCOUNT}
          value={entry.text}
          onChangeText={(text) => setEntry({ text, sukiName: '', error: '' })}
          pattern={provider.number_pattern ?? (isMobile ? MASKED_MOBILE_NUMBER_FORMAT : undefined)}
          isAccount={!isMobile}
          maxLength={isMobile ? undefined : provider.sample_format?.length}
          placeholder={isMobile ? '917 123 4567' : provider.sample_format}
          keyboardType={isMobile ? 'phone-pad' : undefined}
          leftComponent={isMobile ? () => <MobileNumberPrefix /> : undefined}
          bottomLabel={entry.sukiName && texts.FOR_CUSTOMER(entry.sukiName)}
          hasClearButton
          onClearText={() => setEntry({ text: '', sukiName: '', error: '' })}
          error={entry.error}
          isFSMasked
          autoFocus
          textInputID="load-number"
        />
        <View style={styles.customers}>
          <MySukiCustomersList
            filterCriteria={entry.text}
            onSukiPress={pick}
            screenName={screenName}
            merchantCategory={provider.category}
            provider={provider.key}
            ttiTimeStart={params.ttiTimeStart}
          />
        </View>
      </View>
      <ScreenFoot>
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={goOn}
          isDisabled={!isNumberComplete(provider, entry.text)}
          isLoading={pending !== ''}
          buttonTestID="load-number-continue-btn"
        />
      </ScreenFoot>
      {purchase.promotionType === PROMO_TYPE_SUKI && (
        <ConfirmDetailsBottomSheet
          sheetRef={sheet}
          selectedLoadData={purchase}
          handleConfirmButton={confirm}
          handleEditButton={edit}
          handleBottomSheetClose={edit}
          screeName={screenName}
          popUpName={popUp.popup_name}
          ttiTimeStart={params.ttiTimeStart}
          bottomSheetId="confirm-promotion"
        />
      )}
    </SimpleTemplate>
  );
};

export default MobileNumberInputScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, paddingTop: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, paddingBottom: 12, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  customers: { flex: 1, paddingTop: 16 },
}));
