import { signUpTexts } from '@/auth/signUpTexts';
import { iconNames } from '@/contract/names/iconNames';
import { COMPLETE_PROFILE_ADDRESS_DETAILS, locationTexts } from '@/profile/rules/locationTexts';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';
import { LocalityPicker } from './LocalityPicker';
import { type AddressFormState, pickersOf, useDeliveryAddressForms } from './useDeliveryAddressForms';

interface DeliveryAddressFormsProps extends AddressFormState {
  /**
   * `onChangeText` and `onClearText` take the key of a field. They return the function that runs when the owner changes
   * or clears the field's text.
   */
  onChangeText: (key: string) => (text: string) => void;
  onClearText: (key: string) => () => void;
  deliveryAddressFormId?: string;
  isLoading?: boolean;
  /** The key of a required field that is empty. The field shows its error even while it is focused. */
  missingField?: string;
}

const Chevron = ({ isFocused }: { isFocused: boolean }) => {
  const { primaryLight, lightBGLow } = useTheme();
  return (
    <FAIcon
      icon={isFocused ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN}
      size={20}
      color={isFocused ? primaryLight : lightBGLow}
    />
  );
};
const PaleChevron = () => <FAIcon icon={iconNames.CHEVRON_DOWN} size={20} color={useTheme().textDisabled} />;

const noResults = Object.values(locationTexts.INVALID_SEARCH_PLACEHOLDER);

/**
 * The fields of a store's address. The owner chooses the province, city and locality from lists, and types the rest.
 */
export const DeliveryAddressForms = ({
  onChangeText,
  onClearText,
  deliveryAddressFormId = '',
  isLoading = false,
  missingField,
  ...state
}: DeliveryAddressFormsProps) => {
  const { inputs, values, isCompleteStoreProfile } = state;
  const { activeList, location, hasLocationFailed, loadLocation, bottomSheetRef, ...form } =
    useDeliveryAddressForms(state);
  const fields = isCompleteStoreProfile ? COMPLETE_PROFILE_ADDRESS_DETAILS : locationTexts.DELIVERY_ADDRESS_DETAILS;
  const pickers = pickersOf(isCompleteStoreProfile);

  const renderField = (key: string, index: number) => {
    const { label, placeholder, bottomLabel, isRequired } = fields[key]!;
    const value = values[key] ?? '';
    const isFocused = form.isFocusedInput[index] ?? false;
    const above = pickers[pickers.indexOf(key) - 1];
    const isDisabled = above !== undefined && !values[above];
    const reason = isRequired && !value && !isDisabled ? bottomLabel : '';
    const common = {
      value,
      label,
      placeholder,
      isRequired,
      isFocused,
      bottomLabel: isFocused ? '' : reason,
      error: key === missingField ? reason : '',
      isFSMasked: true,
    };
    const id = `${deliveryAddressFormId}-${label}-${index}`;
    if (pickers.includes(key)) {
      return (
        <ZTFakeTextInput
          key={key}
          {...common}
          isDisabled={isDisabled}
          ebitable={isLoading}
          rightComponent={isDisabled ? PaleChevron : Chevron}
          onPress={form.onPressFakeInput(key)}
          fakeTextInputId={id}
        />
      );
    }
    return (
      <ZTTextInput
        key={key}
        {...common}
        ref={form.onTextInputRefAssignment(key)}
        editable={!isLoading}
        onChangeText={onChangeText(key)}
        hasClearButton
        onClearText={onClearText(key)}
        rightLabel={isRequired ? '' : signUpTexts.OPTIONAL}
        returnKeyType="next"
        submitBehavior={key === inputs.at(-1) ? 'blurAndSubmit' : 'submit'}
        onFocus={form.handleFocus(index)}
        onBlur={form.handleBlur(key)}
        onSubmitEditing={form.handleSubmitEditing(key)}
        textInputID={id}
      />
    );
  };

  return (
    <>
      {inputs.map(renderField)}
      <LocalityPicker
        {...form}
        ref={bottomSheetRef}
        title={fields[activeList]?.placeholder}
        names={location[activeList]}
        chosen={values[activeList]}
        noResult={noResults[pickers.indexOf(activeList)]}
        hasFailed={hasLocationFailed}
        onTryAgain={loadLocation}
      />
    </>
  );
};
