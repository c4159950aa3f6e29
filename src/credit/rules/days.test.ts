import { LedraCreditTypes } from '@/contract/credit';
import { defaultDark } from '@/ui/theme/palettes/defaultDark';
import { getBillsHeader } from './bills';
import { daysUntilDue, getBillingDays } from './days';
import { arrangeBills } from './outstandingBills';

afterEach(() => jest.useRealTimers());

// The phone is in Manila, 8 hours ahead of UTC. So before 08:00, the date in UTC is still the day before. The app must
// use the date on the phone.
test.each(['00:00', '07:59', '08:00', '23:59'])('at %s a bill is due by the phone’s calendar', (time) => {
  jest.useFakeTimers({ now: new Date(`2027-01-05T${time}:00`) });
  const days = ['2027-01-04', '2027-01-05', 'Jan 6, 2027', '2027-01-07 00:00:00'];
  expect(days.map((day) => daysUntilDue(day))).toEqual([-1, 0, 1, 2]);
  expect(
    [...days, '', LedraCreditTypes.INSTALLMENT].map((day) => {
      const { isOverDue, isProcessing, header } = getBillsHeader(day, defaultDark);
      return [isOverDue, isProcessing, header.title];
    }),
  ).toEqual([
    [true, false, 'Lampas na mula'],
    [true, false, 'Bayaran ngayon,'],
    [false, false, 'Bayaran bukas,'],
    [false, false, 'Bayaran sa'],
    [false, false, 'Hindi pa kailangang bayaran'],
    [false, true, 'Pinoproseso ang hulugan'],
  ]);
});

test('the weekdays when a store pays are in the owner’s language', () => {
  expect(getBillingDays('Monday, friday,Payday')).toEqual(['Lunes', 'Biyernes', 'Payday']);
  expect(getBillingDays()).toEqual([]);
});

test('bills are grouped by date, the first three are also listed apart, and plans without bills are one group', () => {
  jest.useFakeTimers({ now: new Date('2027-01-05T07:30:00') });
  const bill = (id: number | string, due_date: string, total_loan_amount: string, credit_type_id = 1) => ({
    id,
    due_date,
    total_loan_amount,
    credit_type_id,
  });
  const arranged = arrangeBills([
    bill(3, '2027-01-09', '10.10'),
    bill(1, '2027-01-04', '150.50'),
    bill(2, '2027-01-05', '20.20'),
    bill(-1, '2027-01-12', '5', 2),
    bill('-1', '2027-01-19', '5', 2),
    bill(-1, '2027-01-09', '1'),
  ]);
  expect(arranged).toMatchObject({ unpaid: 191.8, overdueAmount: 150.5, isListEmpty: false });
  expect(arranged.overdueBills.map(({ id }) => id)).toEqual([1, 2, 3]);
  const groups = Object.entries(arranged.billsSortedByDate).map(([group, bills]) => [group, bills.length]);
  expect(Object.fromEntries(groups)).toEqual({ '2027-01-04': 1, '2027-01-05': 1, '2027-01-09': 2, installment: 2 });
  expect(arrangeBills([])).toMatchObject({ unpaid: 0, overdueAmount: 0, overdueBills: [], isListEmpty: true });
});
