import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DatePickerOptions } from './datePickerOptions';

/** Without an earliest day, Android's picker jumps from every day before 1970 to 1 January 1970. */
const firstDay = new Date(1900, 0, 1);

/** Opens the phone's date picker. Gives undefined if the owner closes it without a choice. */
export const pickDate = ({ value, earliest = firstDay, latest, style = 'calendar', testID }: DatePickerOptions = {}) =>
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
      onError: () => resolve(undefined),
    }),
  );
