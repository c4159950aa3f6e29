import type { ProductRecord } from '@/contract/records/product';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { getAddToCartEventParameters, getTopItems } from './topItems';

const product = (id: string): ProductRecord => ({
  id,
  mother_product_id: `family ${id}`,
  product_template_id: `template ${id}`,
  price: 10,
  max_qty: 99,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
});
const entry = (id: string, quantity: number) => toCartEntry(product(id), { quantity, discount: 0 });

test('rows start with their quantity in the cart, and the report compares new quantities with it', () => {
  const products = ['rice', 'soap', 'milk', 'oil'].map(product);
  const cart = { soap: entry('soap', 10), milk: entry('milk', 2) };
  const loaded = getTopItems(products, {}, cart);
  expect(loaded.map(({ quantity }) => quantity)).toEqual([0, 10, 2, 0]);

  const chosen = { rice: 3, soap: 12, milk: 2, oil: 0 };
  const list = getTopItems(products, chosen, cart);
  const { newTemplateIds, parameters } = getAddToCartEventParameters({
    loaded,
    list,
    chosenIds: Object.keys(chosen),
    cart,
  });
  expect(newTemplateIds).toEqual(['template rice']);
  expect(parameters).toMatchObject({
    total_amount_added: '170.00',
    products_index_added: '[0,1,2]',
    reco_skus_added: 3,
    use_case: 'have_previous_cart',
    reco_skus_user_initiated: '["family rice"]',
    reco_skus_increment: '["family rice","family soap"]',
    reco_skus_not_increment: '["family milk","family oil"]',
  });
});

test('a row that the owner has set follows the price, and rows without a change stay the same record', () => {
  const [rice, soap] = [product('rice'), product('soap')];
  const [first, second] = getTopItems([rice, soap], { rice: 3 }, {});
  const [next, same] = getTopItems([{ ...rice, discountRate: 10 }, soap], { rice: 3 }, {});
  expect([first?.amount, next?.amount]).toEqual([30, 27]);
  expect(same).toBe(second);
});

test('a product that has sold out has no row', () => {
  expect(getTopItems([product('rice'), { ...product('soap'), max_qty: 0 }], {}, {})).toHaveLength(1);
});
