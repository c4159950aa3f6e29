import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DatePickerOptions } from './datePickerOptions';

/** Opens the phone's date picker. Gives undefined if the owner closes it without a choice. */
export const pickDate = ({ value, earliest, latest, style = 'calendar', testID }: DatePickerOptions = {}) =>
  new Promise<Date | undefined>((resolve) =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: style,
      value: value ?? new Date(),
      minimumDate: earliest,
      maximumDate: latest,
      testID,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
    }),
  );
