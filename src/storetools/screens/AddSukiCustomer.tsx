import { ScrollView, Text } from 'react-native';
import { enter_customer_details } from '@/analytics/events/customers';
import { setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CustomerSource } from '@/contract/customers';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { Zoda } from '@/core/appTexts/customerBook';
import type { ScreenProps } from '@/core/feature';
import { AddSukiCustomerForm, type CustomerForm } from '@/storetools/components/contacts/AddSukiCustomerForm';
import { useRegisterSuki } from '@/storetools/components/contacts/useRegisterSuki';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { useSukiStyles } from '@/storetools/components/customers/sukiStyles';
import { useForm } from '@/storetools/components/customers/useForm';
import { SavingModal } from '@/storetools/components/entries/SavingModal';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts } from '@/storetools/customerTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';

const current_screen_name = screenNames.AddSukiCustomerActivity;
const ids = customerTestIds.ADD_NEW_SUKI_SCREEN_TEST_ID;

const AddSukiCustomer = ({ route: { params } }: ScreenProps<'AddSukiCustomer'>) => {
  const styles = useSukiStyles();
  const { contact, source } = params;
  const { first_name = '', last_name = '', phone_number = '' } = contact;
  const { control, setFocus, setError, handleSubmit } = useForm<CustomerForm>(`new customer ${phone_number}`, {
    firstName: first_name,
    lastName: last_name,
    mobileNumber: phone_number,
  });
  const { registerSuki, loading } = useRegisterSuki(setError);
  useOpeningTime({
    screenName: current_screen_name,
    startKey: 'TTI_START_ADD_CONTACT_ACTIVITY',
    componentName: ttiComponentNames.ADD_SUKI_CUSTOMER.addSukiContactScreen,
    fromScreen: screenNames.AllContactsActivity,
  });

  const save = ({ firstName, lastName, mobileNumber }: CustomerForm) => {
    enter_customer_details({ parameters: { ...contact, current_screen_name } });
    const { TTI_START_SUKI_LISTA_ACTIVITY, TTI_START_SUKI_BOOK } = storageKeys;
    setTTIStartTime({ key: source === CustomerSource.CREDIT ? TTI_START_SUKI_LISTA_ACTIVITY : TTI_START_SUKI_BOOK });
    registerSuki({ phone_number: mobileNumber, first_name: firstName, last_name: lastName, source });
  };
  return (
    <SukiFrame
      title={Zoda.addSukiCustomer.header}
      screenName={current_screen_name}
      testID={ids.ADD_NEW_SUKI_PREFIX}
      foot={
        <LargeButton
          label={appStrings.SAVE}
          onPress={handleSubmit(save)}
          buttonTestID={ids.ADD_NEW_SUKI_PREFIX + ids.SAVE_DETAILS_BTN}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.sukiFormContainer} keyboardShouldPersistTaps="handled">
        <AddSukiCustomerForm control={control} setFocus={setFocus} />
        <Text style={styles.smallPrint}>{customerTexts.MY_SUKI_SMALLFONT_TEXT}</Text>
      </ScrollView>
      <SavingModal isShown={loading} />
    </SukiFrame>
  );
};

export default AddSukiCustomer;
