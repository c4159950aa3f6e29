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

const numbers = ({ id, price, deal }: Partial<(typeof products)[0]>) => [id, price, deal?.amount].map(Number);

test('an untidy answer lacks words and parts, but no sum or id, and is the same for each seed', async () => {
  const { data } = await answer(1);
  const found = data.products.flatMap((product) => product ?? []);
  const counts = (['name', 'brand'] as const).map((part) => found.filter((product) => product[part]).length);
  for (const count of counts) expect(count).toBeLessThan(products.length);
  expect(found.map(numbers)).toEqual(products.map(numbers));
  expect((await answer(1)).data).toEqual(data);
  expect((await answer(2)).data).not.toEqual(data);
  expect(await answer(0)).toEqual({ success: true, data: { products } });
});

test('with a negative seed, nothing is missing, but numbers come as texts, or texts as numbers', async () => {
  const found = (await answer(-1)).data.products.flatMap((product) => product ?? []);
  expect(found).not.toEqual(products);
  expect(found.map((product) => [product.name, product.brand, ...numbers(product)])).toEqual(
    products.map((product) => [product.name, product.brand, ...numbers(product)]),
  );
});
