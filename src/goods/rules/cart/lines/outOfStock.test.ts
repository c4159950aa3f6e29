import type { ProductRecord } from '@/contract/records/product';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { getOOSProducts, withOutOfStockMarks } from './outOfStock';

const product = (id: string, more: Partial<ProductRecord> = {}): ProductRecord => ({
  id,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  ...more,
});

test('each line that the answer names, by its own id or by the id of its family, is listed once', () => {
  const lines = [
    cartEntry('hidden', 1),
    cartEntry('twice', 1),
    cartEntry('10', 1, { mother_product_id: 'family' }),
    cartEntry('11', 1, { mother_product_id: 'family' }),
    cartEntry('there', 1),
  ];
  const named = {
    unavailable: ['family'],
    unavailable_ids: ['twice', '10'],
    deleted: null,
    hidden_ids: ['twice', 'hidden', 'elsewhere'],
  };
  const found = getOOSProducts({ unavailable_mother_product_ids: named }, lines);
  expect(found.map(({ productInfo, removeType }) => [productInfo.id, removeType])).toEqual([
    ['10', 'unavailable'],
    ['11', 'unavailable'],
    ['hidden', 'hidden'],
    ['twice', 'hidden'],
  ]);
  expect(getOOSProducts({}, lines)).toEqual([]);
});

test('a product is out of stock when all its packs are, and other products stay the same', () => {
  const [noodles, soap] = [product('piece', { wholesaleItems: [product('box')] }), product('soap')];
  const mark = (ids: readonly string[]) =>
    withOutOfStockMarks(
      [noodles, soap],
      ids.map((id) => ({ ...cartEntry(id, 1), removeType: 'unavailable' as const })),
    );
  expect(mark(['box'])).toEqual([
    { ...noodles, isTotalOutOfStock: false, wholesaleItems: [product('box', { is_available: 0 })] },
    soap,
  ]);
  const [gone, kept] = mark(['piece', 'box']);
  expect(gone?.isTotalOutOfStock).toBe(true);
  expect(kept).toBe(soap);
});
