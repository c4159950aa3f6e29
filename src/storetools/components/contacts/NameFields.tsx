import { Zoda } from '@/core/appTexts/customerBook';
import { SukiTextInput } from '@/storetools/components/customers/SukiTextInput';
import type { FormControl } from '@/storetools/components/customers/useForm';

interface NameFieldsProps {
  control: FormControl;
  setFocus: (name: string) => void;
  /** Runs after the owner has entered the last name. */
  onSubmitEditing?: () => void;
  firstNameID: string;
  lastNameID: string;
}

const { formKeys, formLabels } = Zoda;

export const NameFields = ({ control, setFocus, onSubmitEditing, firstNameID, lastNameID }: NameFieldsProps) => (
  <>
    <SukiTextInput
      control={control}
      name={formKeys.firstName}
      label={formLabels.firstName}
      placeholder={formLabels.firstName}
      onSubmitEditing={() => setFocus(formKeys.lastName)}
      required
      testID={firstNameID}
    />
    <SukiTextInput
      control={control}
      name={formKeys.lastName}
      label={formLabels.lastName}
      placeholder={formLabels.lastName}
      onSubmitEditing={onSubmitEditing}
      testID={lastNameID}
    />
  </>
);
