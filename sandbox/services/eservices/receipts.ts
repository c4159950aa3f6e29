import { restPaths } from '@/contract/paths/restPaths';
import { Refusal, type RestCall, type Service } from '../../service';
import { inPesos } from '../../world/money';
import { activitiesOf } from '../../world/orders/activities';
import { escaped, page } from '../pages';

const { GET_RECEIPT, GET_WALLET_RECEIPT, GET_HISTORY_RECEIPT } = restPaths.TRANSACTION_RECEIPT;
const receiptPath = '/pages/sales/';

/** A sale is known by its own number or by the app's name for it. */
const receipt = ({ world, store, query, origin }: RestCall) => {
  const asked = query.order_id ?? query.wallet_order_id;
  const sale = activitiesOf(world, store).find(
    ({ id, user_reference_no }) => String(id) === asked || user_reference_no === asked,
  );
  if (!sale) throw new Refusal(['Walang ganitong resibo.', 'There is no such receipt.']);
  return { receipt: `${origin}${receiptPath}${sale.id}` };
};

/** Receipts of what stores sell through the services. */
export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: { [`GET ${GET_HISTORY_RECEIPT}`]: receipt },
    WALLETS_API_BASE_URL: { [`GET ${GET_WALLET_RECEIPT}`]: receipt },
    BILL_PAYMENTS_API_BASE_URL: { [`GET ${GET_RECEIPT}`]: receipt },
  },
  pages: {
    [`${receiptPath}:sale`]: ({ world, path }) => {
      const sale = world.stores
        .flatMap((store) => activitiesOf(world, store))
        .find(({ id }) => String(id) === path.sale);
      if (!sale) return page(world, ['Walang ganitong resibo', 'There is no such receipt']);
      const { provider_name = '', product_offering = '', account_number = '' } = sale;
      const { total_amount_paid, txn_date_time_ph = '' } = sale;
      const number = String(sale.user_reference_no ?? sale.id);
      return page(
        world,
        ['Resibo', 'Receipt'],
        ...[provider_name, product_offering, account_number, inPesos(total_amount_paid), txn_date_time_ph, number]
          .filter(Boolean)
          .map(escaped),
      );
    },
  },
} satisfies Service;
