import { makeUntidy } from './untidy';
import { World } from './world/world';

const products = Array.from({ length: 200 }, (_, index) => ({
  id: String(index),
  price: 5,
  name: 'Rice',
  brand: { name: 'Bigasan' },
  deal: { name: 'Sale', amount: 2 },
}));

const answer = async (untidy: number) => {
  const world = Object.assign(new World('untidy'), { untidy });
  const response = Response.json({ success: true, data: { products } });
  const body = await makeUntidy(world, { names: ['products'], service: 'TELCO_API_BASE_URL' }, response);
  return (await body.json()) as { data: { products: (Partial<(typeof products)[0]> | null)[] } };
};

test('an untidy answer lacks words and parts, but no sum or id, and is the same for each seed', async () => {
  const { data } = await answer(1);
  const found = data.products.flatMap((product) => product ?? []);
  const counts = (['name', 'brand'] as const).map((part) => found.filter((product) => product[part]).length);
  for (const count of counts) expect(count).toBeLessThan(products.length);
  expect(found.map(({ id, price, deal }) => [id, price, deal?.amount])).toEqual(products.map(({ id }) => [id, 5, 2]));
  expect(await answer(1)).toEqual({ success: true, data });
  expect(await answer(2)).not.toEqual({ success: true, data });
  expect(await answer(0)).toEqual({ success: true, data: { products } });
});
