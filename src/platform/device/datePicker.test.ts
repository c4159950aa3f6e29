import { pickDate } from './datePicker';

interface Picker {
  minimumDate?: Date;
  onValueChange: (event: object, date: Date) => void;
  onError?: (error: Error) => void;
}
const mockOpen = jest.fn<void, [Picker]>();
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: (picker: Picker) => mockOpen(picker) },
}));

test('an owner can choose a birthday before 1970', async () => {
  const birthday = new Date(1963, 4, 12);
  // Android moves an earlier day to the earliest one, which is in 1970 by default.
  mockOpen.mockImplementation(({ minimumDate, onValueChange }) =>
    onValueChange({}, new Date(Math.max(Number(birthday), Number(minimumDate ?? 0)))),
  );
  expect(await pickDate({ latest: new Date() })).toEqual(birthday);
});

test('a picker that cannot open counts as closed', async () => {
  mockOpen.mockImplementation(({ onError }) => onError?.(new Error('There is no window')));
  expect(await pickDate()).toBeUndefined();
});
