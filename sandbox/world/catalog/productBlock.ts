import { inLanguage } from '../../settings';
import type { Store } from '../store';
import { perWorld, type World } from '../world';
import { type Product, productsOf } from './products';
import { morningDealsOf } from './promotions';
import { recentProducts } from './recentProducts';
import { brandsIn, listed } from './tools/tool';

/** A group of products on the home screen, with a title. `type` decides which products are in it. */
export const productBlockOf = perWorld((world) => ({
  id: '41',
  type: 'reco_for_you',
  name: inLanguage(world, ['Para sa tindahan mo', 'For your store']),
  border_color: '#D84009',
  banner_image: '/pictures/banners/coffee.svg',
  merchant: '1',
  meta: '{}',
}));

const recommended = ['Tunara', 'Linisa', 'Bakita', 'Sabawan', 'Putix', 'Krispoy', 'Gatasa', 'Biskota', 'Ngitiko'];

const contents: Record<string, ((world: World, store: Store) => Product[]) | undefined> = {
  order_again: (world, store) => recentProducts(world, store).filter(({ merchant_id }) => merchant_id === '1'),
  '7am_flash_sale': (world) => {
    const rules = morningDealsOf(world)[0]?.rules ?? '';
    return productsOf(world).filter((one) => one.merchant_id === '1' && rules.includes(`"${one.mother_product_id}"`));
  },
};

export const productBlockFor = (world: World, store: Store) => {
  const block = productBlockOf(world);
  const products = (contents[block.type] ?? (() => brandsIn(world, ...recommended)))(world, store).slice(0, 25);
  const product_ids =
    block.type === 'order_again' ? products.map(({ id }, index) => ({ id, priority: index + 1 })) : listed(products);
  return { ...block, product_ids, products };
};
