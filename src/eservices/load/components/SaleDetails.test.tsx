import { render, screen } from '@testing-library/react-native';
import type { FormField } from '@/contract/records/form';
import { appStrings } from '@/core/appStrings';
import { SaleDetails } from './SaleDetails';

test.each<[string, Partial<FormField>, string]>([
  ['a choice', { type: 'spinner', value: 'BUY', options: [{ value: 'BUY', label: 'Goods' }] }, 'Goods'],
  ['a box', { type: 'checkbox', value: true }, appStrings.YES],
])('before a cash-in, %s reads as the owner has chosen it', async (_, field, shown) => {
  const formField = [{ key: 'purpose', type: 'text', label: 'Purpose', ...field }];
  await render(<SaleDetails purchase={{ eService: 'wallets', formField }} testID="sale" />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});
