import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { day, utcTime } from '../time';
import { perWorld, type World } from '../world';
import { type Product, productsOf } from './products';

/** The first products of each brand in the maker's own shop. */
export const brandsIn = (world: World, ...brands: string[]) =>
  brands.flatMap((brand) =>
    productsOf(world)
      .filter(({ brand_name, merchant_id }) => brand_name === brand && merchant_id === '1')
      .slice(0, 3),
  );

/** The products that a tool names, in its order. */
export const productsIn = (world: World, { ids = [], merchant }: MarketingToolRecord) =>
  ids.flatMap(({ id }) =>
    productsOf(world).filter((one) => one.product_template_id === id && one.merchant_id === merchant),
  );

const picture = (name: string) => `/pictures/banners/${name}.svg`;

/** Lists, cards and banners with which the maker presents products. Pictures are addressed below the services. */
export const toolsOf = perWorld((world): MarketingToolRecord[] => {
  const tool = (fields: MarketingToolRecord, settings: object, listed: Product[] = []): MarketingToolRecord => ({
    merchant: '1',
    description: '',
    start_time: utcTime(world.startedAt - day),
    end_time: utcTime(world.startedAt + 30 * day),
    created_at: utcTime(world.startedAt - 7 * day),
    updated_at: utcTime(world.startedAt - 7 * day),
    is_active: true,
    location: null,
    other_variables: JSON.stringify(settings),
    ids: listed.map(({ product_template_id = '' }, index) => ({ id: product_template_id, priority: index + 1 })),
    ...fields,
  });
  return [
    tool(
      { id: '31', type: 'CUSTOM LIST', name: 'Almusal', description: 'Coffee, milk and bread spreads', priority: 1 },
      {
        custom_list_banner_image: picture('coffee'),
        custom_list_thumbnail_image: picture('coffee'),
        border_color: '#D84009',
      },
      brandsIn(world, 'Kapehan', 'Bakita', 'Biskota'),
    ),
    tool(
      { id: '32', type: 'CUSTOM LIST', name: 'Daily Deals', description: 'New prices every day', priority: 2 },
      { custom_list_banner_image: picture('morning-deals'), custom_list_thumbnail_image: picture('morning-deals') },
      brandsIn(world, 'Sabawan', 'Putix'),
    ),
    tool(
      { id: '33', type: 'PINAKAMABENTA', name: 'Pinakamabenta', priority: 1 },
      {},
      brandsIn(world, 'Kapehan', 'Sabawan', 'Dagatin', 'Gatasa'),
    ),
    tool(
      { id: '34', type: 'WHATS_NEW', name: '7 AM deals', description: 'Up to 15% off until 9 AM', priority: 1 },
      { image: picture('morning-deals'), subtext: 'Up to 15% off until 9 AM', redirect: '' },
    ),
    tool(
      { id: '35', type: 'GENERIC_BANNER', name: 'Drinks by the case', priority: 1, location: ['homeScreen'] },
      { image: picture('drinks'), redirect: '' },
    ),
  ];
});
