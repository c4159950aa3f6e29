import { useState } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT } from '@/contract/mobileNumbers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RedemptionLimit } from '@/contract/records/club';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { getOnlyNumerals } from '@/core/values/mobileNumbers';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { lookUpCustomer } from '@/rewards/club/requests/customers';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { useAsk } from '@/services/requests/useAsk';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const fromScreen = screenNames.MiraboHome;
const ids = miraboClubTestIds.MIRABO_HOME;

const report = (button: string) =>
  click_button({ parameters: { 'Button Name': button, current_screen_name: fromScreen } });

interface CustomerLookUpProps {
  /** How much the store can still give to its customers by promos. */
  storeLimit?: RedemptionLimit;
  /** Runs if the store can't give any more promos. */
  onLimitReached: () => void;
}

/** The owner finds a customer's promos here, by the customer's number or promo code. */
export const CustomerLookUp = ({ storeLimit, onLimitReached }: CustomerLookUpProps) => {
  const styles = useStyles();
  const [number, setNumber] = useState('');
  const [error, setError] = useState('');
  const { pending, ask, leave } = useAsk();

  const showPromos = (mobile_number: string, customer: Awaited<ReturnType<typeof lookUpCustomer>>) => {
    if (!customer) return setError(texts.NUMBER_NOT_KNOWN);
    setNumber('');
    if (!customer.vouchers.length) return navigate('MiraboEmptyPromos', { mobile_number, fromScreen });
    navigate('MiraboPromoSelection', {
      ...customer,
      storeRedemptionLimitStatus: storeLimit,
      mobile_number,
      fromScreen,
    });
  };

  const goOn = () => {
    report(ButtonNames.CONTINUE);
    if (storeLimit?.isLimitReached) return onLimitReached();
    setTTIStartTime({ key: storageKeys.TTI_START_MIRABO_COUPONS });
    const mobile_number = getOnlyNumerals(number);
    if (mobile_number.length < 11) return setError(texts.ENTER_11_DIGIT_NUMBER);
    dismissKeyboard();
    ask(
      texts.LOOKING_FOR_PROMOS,
      () => lookUpCustomer(mobile_number),
      (customer) => showPromos(mobile_number, customer),
    );
  };

  const scan = () => {
    report(ButtonNames.MiraboInviteSuki.SCAN_MIRABO_QR_CODE);
    if (storeLimit?.isLimitReached) return onLimitReached();
    navigate('UniversalScannerStack', { screen: 'ScanQRCode', startTime: getCurrentTime() });
  };

  return (
    <View>
      <ZTTextInput
        label={texts.CUSTOMER_NUMBER}
        value={number}
        onChangeText={(text) => {
          setNumber(text);
          setError('');
        }}
        pattern={MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT}
        placeholder="0917 123 4567"
        keyboardType="phone-pad"
        error={error}
        isFSMasked
        onSubmitEditing={goOn}
        textInputID={ids.MOBILE_NUMBER_TXT_INPUT}
      />
      <LargeButton label={appStrings.CONTINUE} onPress={goOn} buttonTestID={ids.CONTINUE} />
      <View style={styles.or}>
        <View style={styles.line} />
        <Text style={styles.word}>{appStrings.OR}</Text>
        <View style={styles.line} />
      </View>
      <LargeButton
        isPlain
        label={texts.SCAN_PROMO_CODE}
        iconComponent={<FAIcon icon={iconNames.SCAN} size={18} color={styles.scanLabel.color} />}
        onPress={scan}
        buttonStyles={styles.scan}
        textStyles={styles.scanLabel}
        buttonTestID={ids.SCAN_QR_BTN}
      />
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: theme.borderTertiary },
  word: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  scan: { borderWidth: 1, borderColor: theme.primaryBase },
  scanLabel: { color: theme.textPrimary },
}));
