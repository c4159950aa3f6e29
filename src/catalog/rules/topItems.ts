import { screenNames } from '@/contract/names/screenNames';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toJSONStringify } from '@/core/values/json';
import { sum } from '@/core/values/numbers';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';

type Entries = Readonly<Record<string, CartProductEntry>>;

/** The rows of the list: as the owner has set them, else with what the cart has of each. */
export const getTopItems = (products: readonly ProductRecord[], changed: Entries, cart: Entries): CartProductEntry[] =>
  products.map((product) => {
    const known = cart[product.id];
    return (
      changed[product.id] ??
      toCartEntry(product, { quantity: known?.quantity ?? 0, discount: product.discountRate, known })
    );
  });

interface Addition {
  /** The list before the owner has changed it, and as it is now. */
  loaded: readonly CartProductEntry[];
  list: readonly CartProductEntry[];
  /** The ids of the rows that were changed. */
  chosenIds: readonly string[];
  /** The cart before they are added. */
  cart: Entries;
}

const families = (entries: readonly CartProductEntry[]) =>
  toJSONStringify(entries.map(({ productInfo }) => productInfo.mother_product_id));

/** What is told of an addition, and the templates that weren't in the cart before. */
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
