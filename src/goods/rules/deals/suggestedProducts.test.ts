import { arrangeSuggested } from './suggestedProducts';

test('products in stock have the order of the table, and a family that is there twice has its last place', () => {
  const products = [
    { mother_product_id: '488' },
    { mother_product_id: '486' },
    { mother_product_id: '84' },
    { mother_product_id: '673', isTotalOutOfStock: true },
    { mother_product_id: '1787' },
  ];
  expect(arrangeSuggested(products).map((product) => product.mother_product_id)).toEqual(['84', '1787', '486', '488']);
});
