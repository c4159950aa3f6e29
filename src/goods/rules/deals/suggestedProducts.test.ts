import { arrangeSuggested } from './suggestedProducts';

test('what can be had is offered in the order of the table, a family that stands there twice at its later place', () => {
  const products = [
    { mother_product_id: '488' },
    { mother_product_id: '486' },
    { mother_product_id: '84' },
    { mother_product_id: '673', isTotalOutOfStock: true },
    { mother_product_id: '1787' },
  ];
  expect(arrangeSuggested(products).map((product) => product.mother_product_id)).toEqual(['84', '1787', '486', '488']);
});
