import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { dateFormats } from '@/core/values/dateFormats';
import { pickDate } from '@/platform/device/datePicker';
import { ZTCalendar } from './ZTCalendar';

jest.mock('@/platform/device/datePicker', () => ({ pickDate: jest.fn() }));

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-12-23T10:00:00') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['its own date', { value: '12/24/2026' }, '12/24/2026', '12/24/2026'],
  ['today without one', {}, '12/23/2026', '12/23/2026'],
  ['nothing where there is no date', { value: 'soon', default_value: 'MM/DD/YYYY' }, '', 'MM/DD/YYYY'],
])('a field for a date begins with %s', (_, data, reported, shown) => {
  const onDataEntry = jest.fn();
  render(<ZTCalendar data={data} onDataEntry={onDataEntry} position={2} formatString={dateFormats.mmDdYyyy} />);
  expect(onDataEntry.mock.calls).toEqual([[{ ...data, value: reported }, 2, true]]);
  expect(screen.getByText(shown)).toBeVisible();
});

test('a date that the owner picks is not reported as automatic, and closing the picker changes nothing', async () => {
  const onDataEntry = jest.fn();
  render(<ZTCalendar data={{ label: 'Due', key: 'due' }} onDataEntry={onDataEntry} isTodayMaxDate />);
  onDataEntry.mockClear();
  const pick = async (date?: Date) => {
    jest.mocked(pickDate).mockResolvedValue(date);
    await act(async () => fireEvent.press(screen.getByRole('button')));
  };
  await pick();
  expect(onDataEntry).not.toHaveBeenCalled();
  await pick(new Date(2026, 11, 20));
  expect(onDataEntry.mock.calls).toEqual([[{ label: 'Due', key: 'due', value: '2026-12-20' }, undefined]]);
  expect(screen.getByText('2026-12-20')).toBeVisible();
});
