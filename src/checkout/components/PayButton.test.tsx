import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useTerms } from '@/services/payments/useTerms';
import { PayButton } from './PayButton';

const ask = jest.fn<Promise<unknown>, []>();
const onPay = jest.fn();
const Page = () => <PayButton asked={useTerms(ask)} label="Pay" onPay={onPay} buttonTestID="pay" />;

test('the owner can only agree to a sum that was loaded since the last return to the app', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () =>
    act(async () => {
      for (const [, hear] of listeners.mock.calls) hear('active');
    });
  let answer: (fee?: number) => void = () => {};
  ask.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  render(<Page />);
  expect(screen.queryByTestId('pay')).toBeNull();
  await act(async () => answer(1));
  fireEvent.press(screen.getByTestId('pay'));
  expect(onPay).toHaveBeenCalledTimes(1);

  await comeBack();
  expect(screen.queryByTestId('pay')).toBeNull();
  ask.mockRejectedValueOnce(new Error('No connection'));
  await comeBack();
  // The loaded sum is old by now, so a press loads the sum again and pays nothing.
  await act(async () => fireEvent.press(screen.getByTestId('pay')));
  await act(async () => answer(2));
  expect([ask.mock.calls.length, onPay.mock.calls.length]).toEqual([4, 1]);
  fireEvent.press(screen.getByTestId('pay'));
  expect(onPay).toHaveBeenCalledTimes(2);
});
