import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { typedSum } from '@/services/payments/useTerms';
import { AmountForm } from './AmountForm';

const Form = ({ onPay }: { onPay?: (amount: string) => void }) => {
  const [amount, setAmount] = useState('');
  return (
    <AmountForm
      amount={amount}
      onChange={setAmount}
      error={false}
      message=""
      summary={null}
      buttonText="Pay"
      asked={{ terms: typedSum, isAsking: false, reload: async () => {} }}
      onSubmit={() => onPay?.(amount)}
      isSending={false}
      testID="form"
      buttonTestID="pay"
    />
  );
};

// While JavaScript is busy, a phone collects the touches. It then hands them over together, before the next render.
test('all keys count that are touched before the next render', () => {
  render(<Form />);
  fireEvent.press(screen.getAllByRole('button')[0]!);
  act(() => {
    for (const digit of '150') fireEvent(screen.getByTestId(`form-${digit}`), 'touchStart');
  });
  expect(screen.getByText('₱150')).toBeTruthy();
});

test('a key also counts that is touched together with an offered amount', () => {
  render(<Form />);
  fireEvent.press(screen.getAllByRole('button')[0]!);
  act(() => {
    fireEvent.press(screen.getByTestId('form-amount-500'));
    fireEvent(screen.getByTestId('form-0'), 'touchStart');
  });
  expect(screen.getByText('₱5,000')).toBeTruthy();
});

test('a press on the button pays no amount that a key has just changed', () => {
  const onPay = jest.fn();
  render(<Form onPay={onPay} />);
  fireEvent.press(screen.getAllByRole('button')[0]!);
  fireEvent.press(screen.getByTestId('form-amount-500'));
  act(() => {
    fireEvent(screen.getByTestId('form-0'), 'touchStart');
    fireEvent.press(screen.getAllByTestId('pay').at(-1)!);
  });
  expect(onPay).not.toHaveBeenCalledWith('500');
});
