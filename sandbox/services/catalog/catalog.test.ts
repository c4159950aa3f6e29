import { buildGraphql } from '../../graphql';
import { loadServices } from '../../loadServices';
import type { Call } from '../../service';
import { productsOf } from '../../world/catalog/products';
import { inboxOf } from '../../world/inbox';
import type { Store } from '../../world/store';
import { World } from '../../world/world';

const graphql = buildGraphql(loadServices());

interface Found {
  collection: { id: string; is_disabled?: boolean }[];
  cursor: string;
}

const open = (username = 'rosa.sarisari') => {
  const world = new World('catalog');
  world.settings = { DEFAULT_LANGUAGE: 'eng' };
  const store = world.stores.find((one) => one.username === username) as Store;
  const ask = async <T>(field: string): Promise<T> => {
    const kind = field.startsWith('back_in_stock') ? 'mutation' : 'query';
    const call = { world, store, origin: '' } as Call;
    const answer = await graphql.answer({ query: `${kind} { answer: ${field} }` }, call);
    if (answer.errors) throw new Error(answer.errors[0]?.message);
    return JSON.parse(JSON.stringify('data' in answer && answer.data?.answer));
  };
  return { world, store, ask };
};

test('a list comes in pages, and its cursor remembers the filter', async () => {
  const { world, ask } = open();
  const ids: string[] = [];
  let page = await ask<Found>('get_products_v2(merchant_id: "2", is_bundle: true) { collection { id } cursor }');
  ids.push(...page.collection.map(({ id }) => id));
  while (page.cursor) {
    page = await ask(`get_products_v2(after: ${JSON.stringify(page.cursor)}) { collection { id } cursor }`);
    ids.push(...page.collection.map(({ id }) => id));
  }
  const sold = productsOf(world).filter(({ merchant_id, is_disabled }) => merchant_id === '2' && !is_disabled);
  expect(ids).toEqual(sold.map(({ id }) => id));
});

test('products that are asked for by their ids come all at once, also the withdrawn one', async () => {
  const { world, ask } = open();
  const ids = productsOf(world).map(({ id, wholesale }) => wholesale[0]?.id ?? id);
  const { collection } = await ask<Found>(
    `get_products_v2(ids: ${JSON.stringify(ids)}) { collection { id is_disabled } }`,
  );
  expect(collection).toHaveLength(ids.length);
  expect(collection.filter(({ is_disabled }) => is_disabled)).toHaveLength(1);
});

test('a search counts the hits of all suppliers, even if it lists only one of them', async () => {
  const { ask } = open();
  const answer = await ask<{ pagination: object; summary: { merchants: { id: string }[] }; collection: object[] }>(
    `search_products(search_keyword: "COFFEE", merchant_id: "1", sponsored_merchant: "1", page: 2, per_page: 5) {
      pagination { current_page has_previous_page has_next_page } summary { merchants { id count } }
      collection { merchant_id is_sponsored }
    }`,
  );
  expect(answer.pagination).toMatchObject({ current_page: 2, has_previous_page: true });
  expect(answer.summary.merchants.length).toBeGreaterThan(1);
  expect(answer.collection).not.toContainEqual(expect.objectContaining({ merchant_id: '2' }));
  expect(answer.collection).not.toContainEqual(expect.objectContaining({ is_sponsored: true }));
});

test('a search allows typing errors if it finds nothing without them', async () => {
  const { ask } = open();
  const found = async (words: string) =>
    (await ask<{ collection: { id: string }[] }>(`search_products(search_keyword: "${words}") { collection { id } }`))
      .collection;
  const noodles = await found('chicken noodles');
  expect(noodles).not.toHaveLength(0);
  expect(await found('chciken noddles')).toEqual(noodles);
  expect(await found('bicycle')).toEqual([]);
});

test('each store sees what it has ordered itself', async () => {
  const recent = 'get_recent_ordered_items(merchant_id: "all") { id wholesale { id } }';
  expect(await open().ask<object[]>(recent)).not.toHaveLength(0);
  expect(await open('nena.bagong').ask(recent)).toEqual([]);
});

test('when a sold-out product is back, the store gets one message', async () => {
  const { world, store, ask } = open();
  const product = productsOf(world).find(({ stock }) => !stock);
  const remind = () => ask<{ id: string }>(`back_in_stock_nudges_handler(product_id: "${product?.id}") { id }`);
  expect(await remind()).toEqual(await remind());
  const before = inboxOf(world, store).length;
  if (product) product.stock = 5;
  expect(inboxOf(world, store)).toHaveLength(before + 1);
  expect(inboxOf(world, store)).toHaveLength(before + 1);
  await expect(ask('back_in_stock_nudges_handler(product_id: "none") { id }')).rejects.toThrow(/no longer sold/);
});

test("the check before an order names each product once, with the reason why it can't be ordered", async () => {
  const { world, store, ask } = open();
  const idOf = (test: (pack: ReturnType<typeof productsOf>[number]) => unknown) => productsOf(world).find(test)?.id;
  const soldOut = idOf(({ stock }) => !stock);
  const withdrawn = idOf(({ is_disabled }) => is_disabled);
  const [hidden, gone] = productsOf(world).filter(({ brand_name }) => brand_name === 'Barakita');
  const fine = idOf(({ stock, brand_name }) => stock && brand_name === 'Sabawan');
  const ids = JSON.stringify([fine, soldOut, soldOut, withdrawn, hidden?.id, gone?.id, '1#uptrade_bundle#2', 'none']);
  const check = (storeId: string) =>
    ask<{ found: Record<string, string[]> }>(
      `get_lumo_oos_checker(product_ids: [], store_id: "${storeId}", ids: ${ids}) {
        found: unavailable_mother_product_ids { deleted_ids unavailable_ids hidden_ids }
      }`,
    );
  expect((await check(store.storeId)).found).toEqual({
    unavailable_ids: [soldOut],
    hidden_ids: [hidden?.id],
    deleted_ids: [withdrawn, gone?.id, 'none'],
  });
  await expect(check('70099')).rejects.toThrow(/your store/);
});

test('tools come page by page, each kind with a cursor of its own', async () => {
  const { ask } = open();
  const next = async (after: string) => {
    const { edges, cursor } = await ask<{ edges: { id: string }[]; cursor: string }>(
      `get_marketing_tools_by_type(types: "CUSTOM LIST", first: 5, after: "${after}") { edges { id } cursor }`,
    );
    return { ids: edges.map(({ id }) => id), after: JSON.parse(cursor)[0]['custom list_cursor'] };
  };
  const first = await next('');
  const second = await next(first.after);
  expect([first.ids.length, first.after, second.ids.length]).toEqual([5, expect.stringMatching(/^5 /), 5]);
  expect(first.ids).not.toContain(second.ids[0]);
  expect((await next('10')).after).toBe('');
  expect(await ask('get_marketing_tool(id: "none") { id }')).toBeNull();
});
