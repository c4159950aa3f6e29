import { screenNames } from '@/contract/names/screenNames';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toJSONStringify } from '@/core/values/json';
import { sum, toNumber } from '@/core/values/numbers';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { type ChosenQuantities, withChosenQuantities } from '@/goods/rules/products/quantities';

type Entries = Readonly<Record<string, CartProductEntry>>;

const rows = new WeakMap<ProductRecord, CartProductEntry>();

/** Returns the same row for the same record. So if one product changes, only its row is redrawn. */
const toRow = (product: ProductRecord, known?: CartProductEntry) => {
  const row =
    rows.get(product) ??
    toCartEntry(product, { quantity: toNumber(product.quantity), discount: product.discountRate, known });
  rows.set(product, row);
  return row;
};

/**
 * The rows of the list of top items, with current prices. If the owner has changed a quantity in this list, the row has
 * the changed quantity. Otherwise, it has the quantity in the cart. Products that can't be ordered are left out, because
 * one of them would keep all others out of the cart.
 */
export const getTopItems = (products: readonly ProductRecord[], chosen: ChosenQuantities, cart: Entries) =>
  withChosenQuantities(products.filter(canBeOrdered), chosen, cart).map((product) => toRow(product, cart[product.id]));

interface Addition {
  /** `loaded` is the list before the owner's changes, and `list` is the list as it is now. */
  loaded: readonly CartProductEntry[];
  list: readonly CartProductEntry[];
  /** The ids of the products whose quantity the owner has changed. */
  chosenIds: readonly string[];
  /** The cart before the products are added. */
  cart: Entries;
}

const families = (entries: readonly CartProductEntry[]) =>
  toJSONStringify(entries.map(({ productInfo }) => productInfo.mother_product_id));

/**
 * The parameters of the event about added products, and the template ids of the products that weren't in the cart
 * before.
 */
export const getAddToCartEventParameters = ({ loaded, list, chosenIds, cart }: Addition) => {
  const before = new Map(loaded.map(({ productInfo, quantity }) => [productInfo.id, quantity]));
  const chosen = list.filter(({ productInfo }) => chosenIds.includes(productInfo.id));
  const added = chosen.filter(({ quantity }) => quantity > 0);
  const compared = (test: (earlier: number, now: number) => boolean) =>
    chosen.filter(({ productInfo, quantity }) => test(before.get(productInfo.id) ?? 0, quantity));
  const initiated = compared((earlier, now) => earlier <= 0 && now > 0);
  const earlierEntries = Object.values(cart);
  return {
    newTemplateIds: initiated.flatMap(({ productInfo }) => productInfo.product_template_id ?? []),
    parameters: {
      current_screen_name: screenNames.MyTopItemsActivity,
      total_amount_added: sum(added.map(({ amount }) => amount)).toFixed(2),
      mp_ids_added: families(added),
      products_index_added: toJSONStringify(added.map((entry) => list.indexOf(entry))),
      reco_skus_added: added.length,
      use_case: earlierEntries.length ? 'have_previous_cart' : 'no_previous_cart',
      existing_cart_skus: families(earlierEntries),
      reco_skus_user_initiated: families(initiated),
      reco_skus_increment: families(compared((earlier, now) => earlier < now)),
      reco_skus_not_increment: families(compared((earlier, now) => earlier === now)),
    },
  };
};
