import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Provider } from 'react-redux';
import { click_popup_button } from '@/analytics/events/popups';
import { paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import type { FormField } from '@/contract/records/form';
import { connectSlices } from '@/core/state/connectSlices';
import { DynamicView } from './DynamicView';

jest.mock('@/platform/storage/files', () => ({}));
jest.mock('@/platform/device/datePicker', () => ({}));
jest.mock('@/analytics/events/popups');
let mockAnswer: (decoded: string) => void;
jest.mock('@/eservices/requests/decodeBill', () => ({
  decodeBill: () =>
    new Promise((resolve) => {
      mockAnswer = resolve;
    }),
}));

const store = connectSlices(paymentDetailsSlice);
const filled = jest.fn();

const Form = ({
  views,
  ...form
}: Pick<ComponentProps<typeof DynamicView>, 'setQRData'> & { views: readonly FormField[] }) => {
  const [fields, setFields] = useState(views);
  const onDataFilled = (isComplete: boolean, list: readonly FormField[]) => {
    filled(isComplete, Object.fromEntries(list.map(({ key, value }) => [key, value])));
    setFields(list);
  };
  return <DynamicView {...form} formFields={fields} onDataFilled={onDataFilled} />;
};

const options = [
  { label: 'Instalment', value: 'I' },
  { label: 'Whole', value: 'W' },
];

test('fields that fill themselves at the same moment keep each other’s values, and typed values are added', async () => {
  await render(
    <Provider store={store}>
      <Form
        views={[
          { key: 'kind', type: 'radio', label: 'Kind', options },
          { key: 'due', type: 'Calendar', label: 'Due', default_value: '2027-01-05' },
          { key: 'amount', type: 'number', label: 'Amount', required: true },
          { key: 'odd', type: 'hologram' },
        ]}
      />
    </Provider>,
  );
  expect(filled).toHaveBeenLastCalledWith(false, expect.objectContaining({ kind: 'Instalment', due: '2027-01-05' }));
  await act(() => fireEvent.changeText(screen.getByTestId('-number-amount'), '1,250.505'));
  await act(() => fireEvent.press(screen.getByText('Whole')));
  expect(filled).toHaveBeenLastCalledWith(true, expect.objectContaining({ kind: 'Whole', amount: '1250.50' }));

  const amount = () => screen.getByTestId('-number-amount');
  await act(() => fireEvent.changeText(amount(), ''));
  for (const key of '0.05') await act(() => fireEvent.changeText(amount(), amount().props.value + key));
  expect(filled).toHaveBeenLastCalledWith(true, expect.objectContaining({ amount: '0.05' }));
});

test('an account number keeps its first digits, though its mask would fit a mobile number', async () => {
  await render(
    <Provider store={store}>
      <Form views={[{ key: 'account', type: 'text', label: 'Account', pattern: '999 999 9999' }]} />
    </Provider>,
  );
  await act(() => fireEvent.changeText(screen.getByTestId('-text-account'), '0912345678'));
  expect(filled).toHaveBeenLastCalledWith(true, { account: '091 234 5678' });
});

test('a blank after an account number isn’t part of it, but stays in the field while the owner types', async () => {
  await render(
    <Provider store={store}>
      <Form views={[{ key: 'account', type: 'text', label: 'Account', regex: '^\\d+$' }]} />
    </Provider>,
  );
  const account = () => screen.getByTestId('-text-account');
  await act(() => fireEvent.changeText(account(), '204011 '));
  expect(filled).toHaveBeenLastCalledWith(true, { account: '204011' });
  expect(account().props.value).toBe('204011 ');
});

test('a late answer about a corrected account doesn’t replace an amount that was typed meanwhile', async () => {
  const setQRData = jest.fn();
  await render(
    <Provider store={store}>
      <Form
        setQRData={setQRData}
        views={[
          { key: 'account', type: 'text', label: 'Account', value: '204011', scan_api: true, is_data_fetched: true },
          { key: 'amount', type: 'number', label: 'Amount', value: '450.50' },
        ]}
      />
    </Provider>,
  );
  await act(() => fireEvent(screen.getByTestId('-text-account'), 'blur'));
  await act(() => fireEvent.changeText(screen.getByTestId('-number-amount'), '200'));
  await act(async () => mockAnswer('{"account":"204-011","amount":"450.50"}'));
  expect(setQRData).toHaveBeenCalledWith('{"account":"204-011"}');

  // The service answers only after the owner has typed 300, so the form must keep the 300.
  await act(() => fireEvent(screen.getByTestId('-text-account'), 'blur'));
  await act(() => fireEvent.changeText(screen.getByTestId('-number-amount'), '300'));
  await act(async () => mockAnswer('{"amount":"450.50"}'));
  expect(setQRData).toHaveBeenCalledTimes(1);
});

test('a drop-down shows the value that is sent, also after the form has emptied it', async () => {
  const field = { key: 'city', type: 'spinner', label: 'City', default_value: 'Choose', options };
  const form = (value?: string) => (
    <Provider store={store}>
      <DynamicView formFields={[{ ...field, value }]} onDataFilled={filled} />
    </Provider>
  );
  await render(form());
  await act(() => fireEvent.press(screen.getByText('Choose')));
  await act(() => fireEvent.press(screen.getByText('Whole')));
  expect(filled).toHaveBeenLastCalledWith(true, [{ ...field, value: 'W' }], 0);
  expect(screen.getByLabelText('City, Whole')).toBeOnTheScreen();
  await screen.rerender(form());
  expect(screen.getByLabelText('City, Choose')).toBeOnTheScreen();
});

test('the events of a remittance don’t contain what was chosen about a customer', async () => {
  const nationality = { key: 'nationality', type: 'spinner', label: 'Nationality', group_key: 'sender', options };
  await render(
    <Provider store={store}>
      <DynamicView formFields={[nationality]} onDataFilled={filled} />
    </Provider>,
  );
  await act(() => fireEvent.press(screen.getByLabelText(/^Nationality/)));
  await act(() => fireEvent.press(screen.getByText('Whole')));
  expect(click_popup_button).toHaveBeenLastCalledWith({
    parameters: expect.objectContaining({ button_name: 'nationality' }),
  });
});

test.each([
  ['the choice of an earlier bill, though the form has numbers', 12, '12', 'Term, Year'],
  ['no choice if nobody has chosen, though an entry has no value', undefined, undefined, 'Term, Choose'],
])('a drop-down shows %s', async (_, own, value, shown) => {
  const field = { key: 'term', type: 'spinner', label: 'Term', default_value: 'Choose', value };
  await render(
    <Provider store={store}>
      <DynamicView
        formFields={[{ ...field, options: [{ label: 'Year', value: own as never }] }]}
        onDataFilled={filled}
      />
    </Provider>,
  );
  expect(screen.getByLabelText(shown)).toBeOnTheScreen();
});
