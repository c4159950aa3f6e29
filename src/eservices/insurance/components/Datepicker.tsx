import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { pickDate } from '@/platform/device/datePicker';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';

interface DatepickerProps {
  label: string;
  rightLabel?: string;
  /** Year, month and day with hyphens. Leading zeros are optional. */
  date?: string;
  /** Called with the chosen day. It isn't called if the owner closes the picker without a choice. */
  onChange: (date: Date) => void;
  isRequired?: boolean;
  testID: string;
}

/** A field for a birthday. */
export const Datepicker = ({ date = '', onChange, testID, ...field }: DatepickerProps) => {
  const shown = (format: string) => formatDate(date, format, 'YYYY-M-D');
  const pick = async () => {
    const chosen = await pickDate({
      value: date ? new Date(`${shown(dateFormats.yyyyMmDd)}T00:00:00`) : undefined,
      latest: new Date(),
      style: 'spinner',
      testID: 'dateTimePicker',
    });
    if (chosen) onChange(chosen);
  };
  return (
    <ZTFakeTextInput
      {...field}
      value={shown(dateFormats.YYYYMMDD)}
      placeholder={dateFormats.YYYYMMDD}
      onPress={pick}
      fakeTextInputId={testID}
      isFSMasked
    />
  );
};
