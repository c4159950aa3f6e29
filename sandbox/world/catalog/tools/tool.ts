import type { MarketingToolItem, MarketingToolRecord } from '@/contract/records/marketingTool';
import { linkDomain } from '@/contract/settings';
import { day, utcTime } from '../../time';
import type { World } from '../../world';
import { type Product, productsOf } from '../products';

/** The first products of each of these brands in the shop of the app's maker. */
export const brandsIn = (world: World, ...brands: string[]) => firstProductsOf(world, '1', brands);

export const firstProductsOf = (world: World, merchantId: string, brands: readonly string[], count = 3) =>
  brands.flatMap((brand) =>
    productsOf(world)
      .filter(({ brand_name, merchant_id }) => brand_name === brand && merchant_id === merchantId)
      .slice(0, count),
  );

export const listed = (products: readonly Product[]): MarketingToolItem[] =>
  products.map(({ product_template_id }, index) => ({ id: product_template_id, priority: index + 1 }));

/** The path of a banner's picture. `words` are written on the picture. */
export const picture = (name: string, words = '') =>
  `/pictures/banners/${name}.svg${words && `?words=${encodeURIComponent(words)}`}`;

/** The path of a small picture that fits a tile or a round frame. */
export const smallPicture = (name: string) => `/pictures/small/${name}.svg`;

export const linkTo = (path: string) => `https://${linkDomain}/${path}`;

/** When a marketing tool begins and ends, in days from the start of the world. */
export const running = { from: -1, until: 30 };
export const ended = { from: -9, until: -2 };
export const coming = { from: 2, until: 9 };

/** Makes a marketing tool, such as a banner. `settings` holds the fields that only this kind of tool has. */
export const makeTool = (
  world: World,
  { from, until }: typeof running,
  fields: MarketingToolRecord,
  settings: object,
): MarketingToolRecord => ({
  merchant: '1',
  description: '',
  priority: 1,
  start_time: utcTime(world.startedAt + from * day),
  end_time: utcTime(world.startedAt + until * day),
  created_at: utcTime(world.startedAt - 10 * day),
  updated_at: utcTime(world.startedAt - 10 * day),
  is_active: true,
  location: null,
  ids: [],
  store_list: null,
  other_variables: JSON.stringify(settings),
  ...fields,
});
