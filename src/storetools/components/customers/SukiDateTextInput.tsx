import { iconNames } from '@/contract/names/iconNames';
import { dateFormats } from '@/core/values/dateFormats';
import { dateAddDays, formatDate } from '@/core/values/dates';
import { pickDate } from '@/platform/device/datePicker';
import { checkField } from '@/storetools/rules/customers/fieldRules';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';
import { type FormControl, useField } from './useForm';

interface SukiDateTextInputProps {
  control: FormControl;
  name: string;
  label: string;
  /** True if the customer buys on credit. Only then can the owner choose the day. */
  isAvailCredit: boolean;
  /** Runs after the owner has chosen a day. */
  onSubmitEditing?: () => void;
  testID?: string;
}

/** The latest day to choose is this many days from today. */
const longestCredit = 30;

const Calendar = () => <FAIcon icon={iconNames.CALENDAR} size={20} color={useTheme().lightBGLow} />;

/** A field for a day in the forms of the customer book. It opens the phone's own calendar. */
export const SukiDateTextInput = ({
  control,
  name,
  label,
  isAvailCredit,
  onSubmitEditing,
  testID = '',
}: SukiDateTextInputProps) => {
  const pick = async () => {
    const today = new Date();
    const latest = dateAddDays({ startdate: today, daysToAdd: longestCredit });
    const date = await pickDate({ earliest: today, latest, testID: `dateTimePicker-${name}` });
    control.change(name, date ? formatDate(date, dateFormats.ll) : '');
    if (date) onSubmitEditing?.();
  };
  useField(control, name, { check: (text) => checkField({ name, label, required: true }, text), focus: () => {} });
  return (
    <ZTFakeTextInput
      label={label}
      placeholder="MM/DD/YYYY"
      value={control.values[name]}
      onPress={pick}
      isDisabled={!isAvailCredit}
      leftComponent={Calendar}
      error={control.errors[name]}
      fakeTextInputId={testID}
    />
  );
};
