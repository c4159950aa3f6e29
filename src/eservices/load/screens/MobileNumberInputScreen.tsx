import { useState } from 'react';
import { Text, View } from 'react-native';
import { enter_customer_number_telco } from '@/analytics/events/eservices';
import { getCurrentTime } from '@/analytics/timing';
import { MobileNumberPrefix } from '@/auth/components/MobileNumberPrefix';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { setSelectedMerchantData, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useCases } from '@/contract/analyticsNames';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import type { SukiRecord } from '@/contract/records/customer';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/store';
import { MySukiCustomersList } from '@/eservices/load/components/MySukiCustomersList';
import { customerNumber, isNumberComplete, numberOf } from '@/eservices/load/rules/customerNumber';
import { loadTexts as texts } from '@/eservices/load/texts';
import { isByMobileNumber } from '@/eservices/rules/customerNumber';
import { isFromQuickLoad } from '@/eservices/rules/processing';
import { isTelcoCategory } from '@/eservices/rules/serviceTests';
import { dismissKeyboard } from '@/platform/keyboard';
import { LargeButton } from '@/ui/components/LargeButton';
import { Toast } from '@/ui/components/Toast';
import { ZTTextInput } from '@/ui/components/ZTTextInput';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.LOAD_ACTIVITY;

/** Who gets the load: a number that is typed, or one of the store's customers. */
const MobileNumberInputScreen = ({ route: { params }, navigation }: ScreenProps<'MobileNumberInputScreen'>) => {
  const styles = useStyles();
  const { selectedMerchant: provider = {} } = usePaymentDetailsSelector().selectedMerchantData;
  const [entry, setEntry] = useState({ text: '', sukiName: '' });
  const isMobile = isByMobileNumber(provider);
  const { fromQuickLoad } = params;

  const pick = ({ phone_number, first_name, last_name }: SukiRecord) => {
    const text = customerNumber(phone_number);
    if (text) setEntry({ text, sukiName: [first_name, last_name].filter(Boolean).join(' ') });
    dismissKeyboard();
  };

  const goOn = () => {
    if (!isNumberComplete(provider, entry.text)) return Toast({ message: texts.INVALID_NUMBER_MESSAGE });
    const inputNumber = numberOf(provider, entry.text);
    const staged = { mobileNumber: entry.text, provider: provider.key || provider.id };
    keyValueStore.set(storageKeys.STAGED_TELCO_MY_SUKI_CUSTOMER, JSON.stringify(staged));
    enter_customer_number_telco({
      parameters: {
        provider: provider.name,
        use_case: isTelcoCategory(provider.category) ? useCases.BuyLoad : useCases.GamingAndEPins,
        current_screen_name: screenName,
        state: isFromQuickLoad(fromQuickLoad),
      },
    });
    const { sukiName } = entry;
    const who = { category: provider.category ?? '', sukiName, inputNumber, toAccountId: inputNumber };
    dispatch(setSelectedMerchantData({ selectedMerchantData: { ...who, billingStatus: 1 } }));
    navigation.navigate('SelectSKUScreen', { ttiTimeStart: getCurrentTime(), fromQuickLoad });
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
          onChangeText={(text) => setEntry({ text, sukiName: '' })}
          pattern={isMobile ? MASKED_MOBILE_NUMBER_FORMAT : undefined}
          maxLength={isMobile ? undefined : provider.sample_format?.length}
          placeholder={isMobile ? '917 123 4567' : provider.sample_format}
          keyboardType={isMobile ? 'phone-pad' : 'default'}
          leftComponent={isMobile ? () => <MobileNumberPrefix /> : undefined}
          bottomLabel={entry.sukiName && texts.FOR_CUSTOMER(entry.sukiName)}
          hasClearButton
          onClearText={() => setEntry({ text: '', sukiName: '' })}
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
          />
        </View>
      </View>
      <ScreenFoot>
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={goOn}
          isDisabled={!isNumberComplete(provider, entry.text)}
          buttonTestID="load-number-continue-btn"
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default MobileNumberInputScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, paddingTop: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, paddingBottom: 12, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  customers: { flex: 1, paddingTop: 16 },
}));
