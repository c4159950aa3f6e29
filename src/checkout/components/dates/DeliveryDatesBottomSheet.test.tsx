import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { testIds } from '@/checkout/testIds';
import { AVAILABLE } from '@/contract/orders';
import type { DeliveryDate } from '@/contract/records/order';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { DeliveryDatesBottomSheet } from './DeliveryDatesBottomSheet';

/** A negative day is full. */
const date = (day: number): DeliveryDate => ({
  date: `Dec ${Math.abs(day)}, 2030`,
  status: day < 0 ? 'FULL' : AVAILABLE,
});
const store = connectSlices(myCartSlice);

/**
 * Opens the sheet. The fake back end answers each request with the next list of days. `undefined` stands for a lost
 * connection.
 */
const open = (answers: (number[] | undefined)[], props: { hasMetCheckoutMOQ?: boolean } = {}) => {
  sessionOperations.signIn('token');
  fakeBackEnd(() => {
    const days = answers.shift();
    return days && { body: { data: { response: days.map(date) } } };
  });
  const onSelectDeliveryDate = jest.fn();
  const sheetRef = createRef<BottomSheet>();
  render(
    <Provider store={store}>
      <DeliveryDatesBottomSheet
        sheetRef={sheetRef}
        onSelectDeliveryDate={onSelectDeliveryDate}
        hasMetCheckoutMOQ
        merchantId="1"
        merchantPayload={{ deliveryDates: [date(24), date(25)] }}
        {...props}
      />
    </Provider>,
  );
  act(() => sheetRef.current?.show());
  return { chosen: () => onSelectDeliveryDate.mock.calls.map(([dates]) => dates.filter(isSelected).map(dayOf)) };
};
const isSelected = ({ selected }: DeliveryDate) => selected;
const dayOf = (one: DeliveryDate) => Number(one.date.slice(4, 6));

/** Waits for the answer, for the sheet's animation, and until the list has drawn its rows. */
const comeToRest = async () => {
  await whenNoRequestRuns();
  await new Promise((resolve) => setTimeout(resolve, 100));
};

const goOn = async (row: number) => {
  fireEvent.press(screen.getByTestId(`${testIds.ORDER_DELIVERY_SCREEN.DELIVERY_DATE}-${row}`));
  await act(async () => {
    fireEvent.press(screen.getByTestId(testIds.DELIVERY_DATES_SHEET));
    await comeToRest();
  });
};

test.each([
  ['is no longer listed', [25, 26]],
  ['is full by now', [-24, 25, 26]],
])('the owner is told that a date %s, and the next pick counts', async (_, days) => {
  const { chosen } = open([days, days]);
  await goOn(0);
  expect(screen.getByText(`${texts.DELIVERY_DATE_IS_AVAILABLE_FOR} Tuesday, Dec 24`)).toBeTruthy();
  expect(chosen()).toEqual([]);
  await goOn(1);
  expect(chosen()).toEqual([[25]]);
});

test("a lost connection doesn't count as an unavailable date", async () => {
  const { chosen } = open([undefined, [24, 25]]);
  await goOn(1);
  expect(screen.getByText(texts.UNABLE_TO_GET_DELIVERY_DATES)).toBeTruthy();
  expect(screen.queryByText(texts.PASENSYA_NA_TOVRANI)).toBeNull();
  await act(async () => {
    fireEvent.press(screen.getByTestId('network-error-retry-btn'));
    await comeToRest();
  });
  expect(chosen()).toEqual([[25]]);
});

test('a cart below its minimum gets the dates, but none of them is chosen', async () => {
  const { chosen } = open([[24, 25]], { hasMetCheckoutMOQ: false });
  await goOn(1);
  expect(chosen()).toEqual([[]]);
});
