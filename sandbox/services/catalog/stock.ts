import { PromoType } from '@/contract/promotions';
import { type Call, Refusal, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { promotionsFor } from '../../world/catalog/prices';
import { packOf } from '../../world/catalog/products';
import type { World } from '../../world/world';

const schema = `
  type UnavailableProducts {
    deleted: [String] deleted_ids: [String] unavailable: [String] unavailable_ids: [String] hidden: [String]
    hidden_ids: [String]
  }
  type StockNotice { title: String text: String }
  type StockButton { text: String redirection: String }
  type StockCheck {
    unavailable_mother_product_ids: UnavailableProducts message: StockNotice primary_button: StockButton
    secondary_button: StockButton
  }
  extend type Query {
    get_lumo_oos_checker(product_ids: [Int!]!, store_id: String!, ids: [String], fmcg_cookie: String): StockCheck
  }
`;

/** The reason why a product of the cart can't be ordered. Undefined if it can be ordered. */
const hindranceOf = (world: World, id: string) => {
  const pack = packOf(world, id);
  if (!pack || pack.is_disabled) return 'deleted';
  const hiding = promotionsFor(world, pack).find(({ promo_type }) => promo_type === PromoType.HIDE);
  if (hiding) return hiding.show_sku === false ? 'deleted' : 'hidden';
  return pack.is_available ? undefined : 'unavailable';
};

export default {
  schema,
  graphql: {
    get_lumo_oos_checker: ({ store_id, ids }: { store_id: string; ids?: string[] | null }, { world, store }: Call) => {
      if (store_id !== store.storeId) throw new Refusal(['Hindi ito ang tindahan mo.', "This isn't your store."]);
      // Ids with a "#" belong to bundles that the app has put together. Only the products in a bundle have a stock.
      const products = [...new Set(ids ?? [])].filter((id) => !id.includes('#'));
      const hindered = (hindrance: string) => products.filter((id) => hindranceOf(world, id) === hindrance);
      const say = (filipino: string, english: string) => inLanguage(world, [filipino, english]);
      return {
        unavailable_mother_product_ids: {
          deleted: [],
          deleted_ids: hindered('deleted'),
          unavailable: [],
          unavailable_ids: hindered('unavailable'),
          hidden: [],
          hidden_ids: hindered('hidden'),
        },
        message: {
          title: say('May naubos na produkto', 'Some products are sold out'),
          text: say('Palitan o alisin muna ang mga ito.', 'Replace or remove them first.'),
        },
        primary_button: { text: say('Palitan', 'Replace'), redirection: '' },
        secondary_button: { text: say('Ituloy nang wala ang mga ito', 'Go on without them'), redirection: '' },
      };
    },
  },
} satisfies Service;
