import type { ShelfListEntry } from '@/catalog/rules/shelf/shelfEntries';
import { changeRecommendations, recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { ServerProduct } from '@/contract/records/product';
import type { RecommendationRecord } from '@/contract/records/recommendation';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { type CategoryPlace, loadCategory } from './loadCategory';

const product = (id: string, more: Partial<ServerProduct> = {}): ServerProduct => ({
  id,
  product_template_id: `t${id}`,
  merchant_id: '1',
  display_name: id,
  price: 10,
  is_available: true,
  ...more,
});
const soldOut = { is_available: false };
const category = (...names: string[]) => ({
  id: 'food',
  merchant_id: '1',
  subCategories: names.map((name) => ({ id: name, name })),
});
const recommend = (target_value: string, ids: string, target_attribute = 'sub_category'): RecommendationRecord => ({
  id: `for ${target_value}`,
  recommendation_attribute: 'product',
  recommendation_value: ids,
  is_deleted: 0,
  target_attribute,
  target_value,
  featuredCategoriesImages: [],
  merchant_id: '1',
});

/**
 * Answers with the pages of each tag, or with the products in `templates`. A request fails if its page is `undefined`,
 * or if it asks for templates and there are none.
 */
const serve = (tags: Readonly<Record<string, (ServerProduct[] | undefined)[]>>, ...templates: ServerProduct[]) => {
  fakeBackEnd(({ body }) => {
    const { mpTagId, productTemplateIds, after = 0 } = JSON.parse(String(body)).variables;
    if (productTemplateIds) {
      const collection = templates.filter((one) => productTemplateIds.includes(one.product_template_id));
      return templates.length ? { body: { data: { response: { collection } } } } : { status: 503 };
    }
    const pages = tags[mpTagId] ?? [[]];
    const collection = pages[after];
    const cursor = Number(after) + 1 < pages.length ? String(Number(after) + 1) : '';
    return collection ? { body: { data: { response: { collection, cursor } } } } : { status: 503 };
  });
};

const write = (entry: ShelfListEntry) => {
  if (entry.type === 'PRODUCT')
    return entry.product.isPartOfCategoryCaptaincy ? `*${entry.product.id}` : entry.product.id;
  if (entry.type === 'SUB_CATEGORY') return `${entry.label}${entry.isZeroSKU ? ' (none)' : ''}:`;
  return entry.type;
};

/** Loads all pages of a category. Returns one text for each page, with the rows that the page adds to the list. */
const scroll = async (...[shown, isShelf = true]: [Parameters<typeof loadCategory>[0], boolean?]) => {
  const pages: string[] = [];
  let place: CategoryPlace | null | undefined;
  do {
    const page = await loadCategory(shown, isShelf, place ?? undefined);
    pages.push(page.items.map(write).join(' '));
    place = page.next;
  } while (place);
  return pages;
};

beforeEach(() => {
  sessionOperations.signIn('token');
  connectSlices(productsSlice, vouchersSlice, featureFlagsSlice, recommendationsSlice);
});

test("sub-categories load in their order, page by page, and an empty one doesn't stop the list", async () => {
  serve({ rice: [[product('a')], [product('a'), product('b')]], eggs: [[]], milk: [[product('c')]] });
  expect(await scroll(category('rice', 'eggs', 'milk', 'oil'))).toEqual([
    'rice: a',
    'b',
    'eggs (none): milk: c',
    'oil (none):',
  ]);
});

test('recommended products come first in their section, each only once, and only if they are in stock', async () => {
  dispatch(
    changeRecommendations({
      recommendations: [recommend('rice', "'tb','tx'"), recommend('eggs', 'tx'), recommend('milk', 'tc')],
    }),
  );
  serve(
    { rice: [[product('a'), product('b')]], eggs: [[product('d')]], milk: [[product('c')]], oil: [[product('b')]] },
    product('b'),
    product('c'),
    product('x', soldOut),
  );
  expect(await scroll(category('rice', 'eggs', 'milk', 'oil'))).toEqual([
    'rice: *b',
    'a',
    'eggs: d',
    'milk: *c',
    // The section `milk` has no products except `c`, so the next page starts the section `oil`.
    'oil: b',
  ]);
});

test('without sections, recommended products come first, then the disclaimer and the other products', async () => {
  dispatch(changeRecommendations({ recommendations: [recommend('food', 'tb', 'category')] }));
  serve({ food: [[product('a'), product('b')], [product('c')]] }, product('b'));
  expect(await scroll(category())).toEqual(['*b DISCLAIMER a', 'c']);
  expect(await scroll(category('rice'), false)).toEqual(['*b DISCLAIMER a', 'c']);
});

test("a page fails if its own products can't load, but not if only the recommended ones can't", async () => {
  serve({ rice: [[product('a')], undefined] });
  dispatch(changeRecommendations({ recommendations: [recommend('rice', 'tb')] }));
  const { items, next } = await loadCategory(category('rice'), true);
  expect(items.map(write).join(' ')).toBe('rice: a');
  await expect(loadCategory(category('rice'), true, next ?? undefined)).rejects.toThrow();
});
