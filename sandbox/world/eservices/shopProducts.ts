import { ONLINE_SHOPPING_MERCHANT } from '@/contract/eServices';
import type { OnlineShop, OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { slug } from '../catalog/slug';

const { Lazada, Shopee } = ONLINE_SHOPPING_MERCHANT;

/**
 * All stores can open the first two shops. Both deliver their parcels to stores. Each of the other shops is closed for
 * a different reason.
 */
const shops: [name: string, differences?: Partial<OnlineShop>][] = [
  [Lazada, { merchant_type: 'Vantiro Padala', show_orders: true }],
  [Shopee, { merchant_type: 'delivery', is_scannable: true }],
  ['Bilihan', { is_blocked: true }],
  ['Tiangge', { is_active: false }],
  ['Bodega', { is_enabled: false }],
];

export const onlineShops: OnlineShop[] = shops.map(([simple_name, differences], index) => ({
  id: index + 1,
  name: simple_name.toLowerCase(),
  simple_name,
  title: 'Cashback',
  is_enabled: true,
  is_blocked: false,
  is_active: true,
  show_banner: true,
  show_orders: false,
  redirect_type: 'LINK',
  user_link: `https://shops.storeline.example/${index + 1}`,
  logo_url: `/pictures/providers/${slug(simple_name)}.svg`,
  ...differences,
}));

const goods: Readonly<Record<string, readonly string[]>> = {
  home_and_living: ['Linisa', 'Putix', 'Bulabok', 'Gatasa', 'Tunara', 'Dagatin', 'Karnela'],
  health_and_beauty: ['Buhokay', 'Ngitiko', 'Linisa'],
  food_and_drinks: [
    'Kapehan',
    'Sodali',
    'Jusito',
    'Krispoy',
    'Biskota',
    'Patako',
    'Sabawan',
    'Pansitin',
    'Tubigan',
    'Bakita',
  ],
};

export const shopCategories = Object.keys(goods);

export const shopProducts: OnlineShopProduct[] = Object.entries(goods).flatMap(([category, brands], shelf) =>
  brands.map((brand, index) => ({
    id: 100 * (shelf + 1) + index,
    category,
    title: `${brand} bundle of ${3 + index}`,
    image: index === 3 ? '' : `/pictures/products/${slug(brand)}.svg`,
    price: 99.5 + 45 * index,
    rebate: index % 3 ? 2.5 * index : undefined,
    rating: 3.6 + (index % 4) * 0.4,
    reviews: 12 + 31 * index,
    merchant: shops[index % 3]?.[0],
    affiliate_links: `https://shops.storeline.example/products/${100 * (shelf + 1) + index}`,
  })),
);
