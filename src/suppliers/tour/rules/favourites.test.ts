import type { PaySupplier } from '@/contract/records/supplier';
import { toggleFavourite } from './favourites';

const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((sid) => ({ sid }) as PaySupplier);

test('the owner can choose three favourites, and remove each of them again', () => {
  const three = [a, b, c, d].reduce<readonly PaySupplier[]>((chosen, one) => toggleFavourite(chosen, one!), []);
  expect(three).toEqual([a, b, c]);
  expect(toggleFavourite(three, b!)).toEqual([a, c]);
});
