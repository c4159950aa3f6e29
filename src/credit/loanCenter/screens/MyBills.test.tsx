import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ScreenProps } from '@/core/feature';
import { connectSlices } from '@/core/state/connectSlices';
import { formatDate } from '@/core/values/dates';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { outstandingBillsSlice, updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import MyBills from './MyBills';

jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));

test('once the overdue bill is paid, the sum is that of the other bills', () => {
  const store = connectSlices(outstandingBillsSlice);
  const tomorrow = { id: 902, due_date: formatDate(Date.now() + 86_400_000), total_loan_amount: '1200' };
  store.dispatch(updateOutstandingBills(arrangeBills([tomorrow])));
  const props = { route: { params: { status: 'WITH_OVERDUE' } } } as unknown as ScreenProps<'MyBills'>;
  render(
    <Provider store={store}>
      <MyBills {...props} />
    </Provider>,
  );
  expect(screen.getByTestId('credit-bill-amount')).toHaveTextContent('₱1,200.00');
});
