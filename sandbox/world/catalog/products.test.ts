import { cartBonusRecoItems, defaultProducts } from '@/contract/catalog';
import { hardcodedTrendingItems, PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { ownMerchant } from '@/contract/settings';
import { World } from '../world';
import { productsOf } from './products';

test('the maker sells every product that the app offers by itself', () => {
  const onSale = productsOf(new World('offers')).filter(
    ({ merchant_id, stock }) => merchant_id === ownMerchant.id && stock > 0,
  );
  const brands = new Set(onSale.map(({ meta, brand_name }) => `${JSON.parse(String(meta)).brand_id} ${brand_name}`));
  const brandOf = new Map(onSale.map((product) => [product.mother_product_id, product.brand_name]));
  const templates = new Set(onSale.map(({ product_template_id }) => product_template_id));

  expect(hardcodedTrendingItems.filter(({ id, name }) => !brands.has(`${id} ${name}`))).toEqual([]);
  for (const { label, relatedMotherProductIds } of PRODUCT_BRANDS)
    expect(relatedMotherProductIds.filter((id) => brandOf.get(id) !== label)).toEqual([]);
  expect([...defaultProducts.short, ...defaultProducts.long].filter((id) => !brandOf.has(id))).toEqual([]);
  expect(cartBonusRecoItems.filter((id) => !templates.has(id))).toEqual([]);
});
