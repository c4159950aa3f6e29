import { Zoda } from '@/core/appTexts/customerBook';
import { SukiTextInput } from '@/storetools/components/customers/SukiTextInput';
import type { FormControl } from '@/storetools/components/customers/useForm';
import { customerTestIds } from '@/storetools/customerTestIds';
import { NameFields } from './NameFields';

export interface CustomerForm {
  firstName: string;
  lastName: string;
  mobileNumber: string;
}

interface AddSukiCustomerFormProps {
  control: FormControl;
  setFocus: (name: string) => void;
}

const { formKeys, formLabels, formPlaceHolders } = Zoda;
const ids = customerTestIds.ADD_NEW_SUKI_SCREEN_TEST_ID;
const id = (field: string) => `${ids.ADD_NEW_SUKI_PREFIX}-${field}`;

/** The fields for a customer's name and number. */
export const AddSukiCustomerForm = ({ control, setFocus }: AddSukiCustomerFormProps) => (
  <>
    <NameFields
      control={control}
      setFocus={setFocus}
      onSubmitEditing={() => setFocus(formKeys.mobileNumber)}
      firstNameID={id(ids.FIRST_NAME_TXT_INPUT)}
      lastNameID={id(ids.LAST_NAME_TXT_INPUT)}
    />
    <SukiTextInput
      control={control}
      name={formKeys.mobileNumber}
      label={formLabels.mobileNumber}
      placeholder={formPlaceHolders.mobileNumber}
      keyboardType="phone-pad"
      required
      testID={id(ids.MOBILE_NUMBER_TXT_INPUT)}
    />
  </>
);
