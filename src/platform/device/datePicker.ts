import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DatePickerOptions } from './datePickerOptions';

/** Lets the owner pick a day on the phone's own picker; undefined when it is closed without one. */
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
