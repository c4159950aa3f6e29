import { TransactionHistoryBottomSheet } from './customerBook';

test('a reminder keeps its spaces and its line break', () => {
  const { reminderHeader, reminderMsg } = TransactionHistoryBottomSheet;
  expect(reminderHeader('Ana')).toBe(' Magpadala ng paalala kay Ana  tungkol sa utang niya?');
  expect(reminderMsg('Ana', 'Aling Nena')).toBe("Hi Ana! Ang total utang mo sa \n    Aling Nena's  store ay");
});
