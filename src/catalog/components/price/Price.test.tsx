import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Price } from './Price';

type Props = ComponentProps<typeof Price>;

const linesOf = (props: Props) => {
  const { root } = render(<Price {...props} />);
  const words = (node: unknown): string =>
    typeof node === 'string' ? node : ((node as { children?: unknown[] }).children ?? []).map(words).join('');
  return root.children.map(words).filter(Boolean);
};

test.each<[string, Props, string[]]>([
  ['a discount', { product: { price: 100, discountFromSku: 5 } }, ['₱95.00', '₱100.00']],
  ['none', { product: { price: 1234.5 }, format: 'box', formatPrefix: 'per' }, ['₱1,234.50', 'per box']],
  [
    'a quantity',
    { product: { price: 10, discountFromSku: 1, quantity: 3 }, multiplyQuantity: true },
    ['₱29.70', '₱30.00'],
  ],
  ['a quantity of none', { product: { price: 10, quantity: 0 }, multiplyQuantity: true }, ['₱10.00']],
  ['a hidden price', { product: { price: 9, discountFromSku: 1 }, showSurgeIcon: true, showDoublePesos: true }, ['₱₱']],
  ['all of it off', { product: { price: 9, discountFromSku: 100 } }, ['₱9.00']],
])('a price with %s', (_, props, lines) => {
  expect(linesOf(props)).toEqual(lines);
});
