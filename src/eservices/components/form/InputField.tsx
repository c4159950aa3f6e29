import { type ReactNode, type Ref, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, Text, type TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { MobileNumberPrefix } from '@/auth/components/MobileNumberPrefix';
import { FormFieldType } from '@/contract/eServices';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { BillSuggestion, FormField } from '@/contract/records/form';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { helpAddress } from '@/core/settings/helpAddress';
import { removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { toAmountEntry } from '@/core/values/typedAmount';
import { formTexts as texts } from '@/eservices/formTexts';
import { decodeBill } from '@/eservices/requests/decodeBill';
import { entryError, getOwnNumber, isAPhoneNumber, withValue } from '@/eservices/rules/billForm';
import { serviceEntry } from '@/eservices/rules/providers';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextInputAutoCompleteList } from '@/ui/fields/TextInputAutoCompleteList';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { BillsErrorModal } from './BillsErrorModal';

/** Called with a field's changed properties. If the app made the change (`isAutomatic`), the focus doesn't move. */
export type OnDataEntry = (changed: Partial<FormField>, position: number, isAutomatic?: boolean) => void;

interface InputFieldProps {
  ref?: Ref<TextInput>;
  data: FormField;
  position: number;
  onDataEntry: OnDataEntry;
  /** Fills the form from a scanned code, or from a customer's earlier bill. */
  setQRData?: (text: string, isSuggestion?: boolean, suggestion?: BillSuggestion) => void;
  /** Call it before a scanned code is decoded. It returns the function that fills the form with the result. */
  awaitQRData?: () => (text: string) => void;
  billerID?: Numeric;
  screenName?: string;
  provider?: string;
  eServiceType?: string;
  onAmountFocussed?: () => void;
  onFocus?: () => void;
  onSubmitEditing?: () => void;
  inputFieldID?: string;
  labelStyles?: StyleProp<TextStyle>;
  textInputStyles?: StyleProp<TextStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /** Replaces the country's prefix before a phone number, or the peso sign before an amount. */
  leftComponent?: () => ReactNode;
  isFSMasked?: boolean;
}

const PesoSign = () => <Text style={useStyles().peso}>{appStrings.PESOS}</Text>;

/** A field for a text, a number or an amount. */
export const InputField = (props: InputFieldProps) => {
  const { data, position, onDataEntry, setQRData, billerID, screenName = '', provider, eServiceType = '' } = props;
  const styles = useStyles();
  const isPhone = isAPhoneNumber(data);
  const isAmount = data.key === FormFieldType.AMOUNT;
  const isNumber = isAmount || data.type.toLowerCase() === 'number';
  const [ownNumber] = useState(getOwnNumber);
  /** True once the owner has left the field with an error. The error then shows until it is corrected. */
  const [isJudged, setJudged] = useState(false);
  const [refusal, setRefusal] = useState<{ title: string; message: string }>();
  const value = String(data.value ?? '');
  /** Some keyboards add a blank after a word. The field shows it, but the value doesn't contain it. */
  const [typed, setTyped] = useState('');
  const entered = typed.trim() === value ? typed : value;
  // Hide an amount of 0, but not the beginning of an amount such as "0.50" or "0.05".
  const shown = isAmount && !toNumber(value) && !/^0+\.0?$/.test(value) ? '' : entered;
  const error = data.shownError ? { text: data.shownError } : isJudged ? entryError(data, ownNumber) : undefined;
  const use_case = serviceEntry(eServiceType).USE_CASE?.DEFAULT ?? '';
  const about = useMemo(() => ({ use_case, provider }), [use_case, provider]);

  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });

  const enter = (text: string) => {
    // If the owner begins an amount with a decimal point, put a 0 before it.
    const amount = !shown && text.startsWith('.') ? `0${text}` : text;
    const entry = isPhone ? removeFormatForMobileNumber(text) : isAmount ? toAmountEntry(amount) : text.trim();
    setTyped(text);
    onDataEntry({ value: entry || undefined }, position);
  };

  const leave = () => {
    setJudged(entryError(data, ownNumber) !== undefined);
    // The owner may have corrected a scanned account number. So ask the service for the data of the new number, and
    // fill in the form. If the service doesn't answer, the form stays as it is.
    if (!data.scan_api || !data.is_data_fetched || !value.trim()) return;
    const fill = props.awaitQRData?.();
    decodeBill({ billerID, code: value.trim() }).then(
      (decoded) => latest.current === value && fill?.(decoded),
      () => {},
    );
  };

  const setBarcodeData = (text: string) => {
    if (data.scan_api) return setQRData?.(text);
    // A typed value is checked when the owner leaves the field. After a scan, the owner may continue without opening
    // the field, so check the scanned value here.
    const scanned = withValue(data, text);
    setJudged(entryError(scanned, ownNumber) !== undefined);
    onDataEntry({ value: scanned.value }, position);
    const { autoSuggestData } = data;
    if (autoSuggestData)
      setQRData?.(
        text,
        true,
        autoSuggestData.find(({ key }) => key === text.trim()),
      );
  };
  const scan = () =>
    navigate('BillersStack', {
      screen: 'BarcodeScanner',
      params: { setBarcode: setBarcodeData, billerID, shouldCallApi: data.scan_api, showErrorData: setRefusal },
    });

  const learnMore = () => {
    const button_name = ButtonNames.LEARN_MORE_OWN_NUMBER_ERROR;
    click_button({ parameters: { button_name, ...about, current_screen_name: screenName } });
    navigate('OpenHyperLinkInApp', { urlToNavigate: helpAddress('OWN_NUMBER') });
  };

  const signOf = () => {
    if (isAmount) return <PesoSign />;
    return isPhone ? <MobileNumberPrefix /> : null;
  };
  const canScan = (data.isScannable || data.is_scannable) && data.editable !== false;
  const isKnown = data.autoSuggestData?.some(({ key }) => key === value);
  return (
    <View>
      <ZTTextInput
        ref={props.ref}
        label={data.label}
        value={shown}
        onChangeText={enter}
        onFocus={() => {
          if (isAmount) props.onAmountFocussed?.();
          props.onFocus?.();
        }}
        onBlur={leave}
        onSubmitEditing={props.onSubmitEditing}
        submitBehavior={props.onSubmitEditing ? 'submit' : 'blurAndSubmit'}
        returnKeyType={props.onSubmitEditing ? 'next' : 'done'}
        pattern={isPhone ? MASKED_MOBILE_NUMBER_FORMAT : data.pattern}
        isAccount={!isPhone}
        maxLength={data.maxLength ?? data.max_length}
        editable={data.editable !== false}
        keyboardType={isPhone ? 'phone-pad' : isNumber ? 'decimal-pad' : undefined}
        placeholder={isAmount ? '0.00' : isPhone ? '917 123 4567' : undefined}
        error={error?.text}
        leftComponent={(props.leftComponent as typeof signOf) ?? signOf}
        rightComponent={() =>
          canScan ? (
            <TouchableOpacity
              style={styles.scan}
              onPress={scan}
              accessibilityRole="button"
              accessibilityLabel={texts.SCAN_BILL}
              {...getID(`${props.inputFieldID}-scan-btn`)}
            >
              <FAIcon icon={iconNames.SCAN} size={18} color={styles.scanWord.color} />
              <Text style={styles.scanWord}>{texts.SCAN}</Text>
            </TouchableOpacity>
          ) : null
        }
        labelStyles={props.labelStyles}
        textInputStyles={props.textInputStyles}
        contentStyles={props.contentStyles}
        containerStyles={props.containerStyles}
        isFSMasked={props.isFSMasked}
        textInputID={props.inputFieldID}
      />
      {error && 'isOwnNumber' in error && error.isOwnNumber ? (
        <TouchableOpacity style={styles.more} onPress={learnMore} accessibilityRole="link">
          <Text style={styles.moreWords}>{appStrings.LEARN_MORE}</Text>
        </TouchableOpacity>
      ) : null}
      {data.autoSuggestData?.length && !isKnown ? (
        <View style={styles.suggestions}>
          <TextInputAutoCompleteList
            autoSuggestData={data.autoSuggestData as unknown as { key: string }[]}
            searchQueryString={value}
            autoSuggestHeader={texts.YOUR_CUSTOMERS}
            onPressAutoSuggest={(picked) => setQRData?.(picked.key, true, picked as unknown as BillSuggestion)}
            autoCompleteEventParams={about}
          />
        </View>
      ) : null}
      {refusal && (
        <BillsErrorModal
          {...refusal}
          onTryAgainClicked={() => setRefusal(undefined)}
          screenName={screenName}
          provider={provider}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  peso: { ...Typography.boldText, fontSize: 17, color: theme.lightBGHigh },
  scan: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingLeft: 8 },
  scanWord: { ...Typography.boldText, fontSize: 14, color: theme.lightBGHighlight },
  more: { marginTop: -10, paddingLeft: 26, paddingBottom: 14, minHeight: 32 },
  moreWords: { ...Typography.boldText, ...TextSize.row, textDecorationLine: 'underline', color: theme.textPrimary },
  suggestions: { marginTop: -14, paddingBottom: 18 },
}));
