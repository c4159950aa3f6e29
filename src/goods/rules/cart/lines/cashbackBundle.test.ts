import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { earnsBundleCashback, generateCreateOrderItems } from '@/goods/rules/cart/payloads/orderItems';
import { toBundleEntry } from './cashbackBundle';

test('a bundle belongs to the line that it came with, and earns cashback only together with that line', () => {
  const trigger = cartEntry('box', 1, { product_template_id: '7', isDiscoveryItem: true });
  const companions = [
    { id: 'soap', price: 50, discountFromSku: 10, min_qty: 2 },
    { id: 'rice', price: 10 },
  ];
  const bundle = toBundleEntry(trigger, companions);
  expect(bundle).toMatchObject({ quantity: 1, amount: 100, merchant_id: '1', fromCashbackBundle: true });
  expect(bundle.productInfo.id).toBe('1#uptrade_bundle#7');
  expect(earnsBundleCashback([trigger, bundle])).toBe(true);
  expect(earnsBundleCashback([cartEntry('other', 1), bundle])).toBe(false);
  const items = generateCreateOrderItems([trigger, bundle]);
  expect(items.map(({ product_id, quantity, amount }) => [product_id, quantity, amount.value])).toEqual([
    ['box', 1, 100],
    ['soap', 2, 90],
    ['rice', 1, 10],
  ]);
});
