import { ScrollView } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { MobileNumberField } from '@/auth/components/MobileNumberField';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { SukiRecord } from '@/contract/records/customer';
import { appStrings } from '@/core/appStrings';
import { SukiTextInputErrors, Zoda } from '@/core/appTexts/customerBook';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { formatMobileNumber, get10DigitContact } from '@/core/values/mobileNumbers';
import { openLoadProviders } from '@/eservices/components/openLoadProviders';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { tellFailure } from '@/services/requests/tellFailure';
import { NameFields } from '@/storetools/components/contacts/NameFields';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { useField, useForm } from '@/storetools/components/customers/useForm';
import { SavingModal } from '@/storetools/components/entries/SavingModal';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { ADD_TO_SUKI_BOOK } from '@/storetools/requests/customers/customerDocuments';
import { dispatchUniqueSukis } from '@/storetools/requests/customers/sukiList';
import { isValidMobileNumber, removeParenthesisInMobileNumber } from '@/storetools/rules/customers/contactNumbers';
import { toLocalSuki } from '@/storetools/rules/customers/sukiList';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.MySukiCustomerFormActivity;
const { formKeys, formLabels } = Zoda;
const ids = customerTestIds.SAVE_TO_SUKI_BOOK_SCREEN_TEST_ID;
const id = (part: string) => ids.SAVE_TO_SUKI_BOOK_PREFIX + part;
const mobileRule = {
  check: (text: string) => (isValidMobileNumber(text, 10) ? '' : SukiTextInputErrors.mobileNumber),
  focus: () => {},
};

const reportPress = (button_name: string) => click_button({ parameters: { button_name, current_screen_name } });

/** After a sale, the owner can add the customer to the customer book here. */
const MySukiCustomerForm = ({ route: { params }, navigation }: ScreenProps<'MySukiCustomerForm'>) => {
  const styles = useSukiStyles();
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const { control, setFocus, handleSubmit } = useForm(`customer ${params.mobileNumber}`, {
    mobileNumber: formatMobileNumber(get10DigitContact(params.mobileNumber ?? '')),
    firstName: '',
    lastName: '',
  });
  useField(control, formKeys.mobileNumber, mobileRule);

  const save = handleSubmit(({ mobileNumber, firstName, lastName }) =>
    waitFor('save', async () => {
      reportPress(ButtonNames.SAVE_SUKI_DETAILS_FORM);
      try {
        const { response } = await runOperation<{ response: SukiRecord }>({
          query: ADD_TO_SUKI_BOOK,
          location: 'ADD_TO_SUKI_BOOK',
          variables: {
            mobile_number: `0${removeParenthesisInMobileNumber(mobileNumber)}`,
            first_name: firstName,
            last_name: lastName,
          },
        });
        const saved = answered(response);
        dispatchUniqueSukis([toLocalSuki({ ...saved, phone_number: saved.mobile_number })]);
        Toast({ message: texts.SAVED_TO_BOOK, kind: 'good' });
        tellInFront(navigation.goBack);
      } catch (error) {
        tellFailure(error);
      }
    }),
  );
  const leave = () => {
    reportPress(ButtonNames.NOT_A_SUKI_CUSTOMER);
    openLoadProviders();
  };
  return (
    <SukiFrame
      title={texts.SAVE_TO_BOOK}
      screenName={current_screen_name}
      foot={
        <>
          <LargeButton label={appStrings.SAVE} onPress={save} buttonTestID={id(ids.SAVE_BTN)} />
          <LargeButton isPlain label={texts.NOT_A_SUKI} onPress={leave} buttonTestID={id(ids.NOT_A_SUKI_BTN)} />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.sukiFormContainer} keyboardShouldPersistTaps="handled">
        <MobileNumberField
          label={formLabels.mobileNumber}
          value={control.values.mobileNumber ?? ''}
          onInputChange={(text) => control.change(formKeys.mobileNumber, text)}
          onSubmit={() => setFocus(formKeys.firstName)}
          error={control.errors.mobileNumber}
          textInputID={id(ids.MOBILE_NUMBER)}
        />
        <NameFields
          control={control}
          setFocus={setFocus}
          firstNameID={id(ids.FIRST_NAME)}
          lastNameID={id(ids.LAST_NAME)}
        />
      </ScrollView>
      <SavingModal isShown={pending !== ''} />
    </SukiFrame>
  );
};

export default MySukiCustomerForm;
