import { restPaths } from '@/contract/paths/restPaths';
import { Refusal, type RestCall, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { servicePaymentOf } from '../../world/eservices/servicePayments';
import { inPesos } from '../../world/money';
import { activitiesOf } from '../../world/orders/activities';
import { writtenTime } from '../../world/time';
import { escaped, page } from '../pages';

const { GET_RECEIPT, GET_WALLET_RECEIPT, GET_HISTORY_RECEIPT } = restPaths.TRANSACTION_RECEIPT;
const receiptPath = '/pages/sales/';

/** Finds a sale by its id, or by the app's own reference for the sale. Returns the URL of the receipt. */
const receipt = ({ world, store, query, origin }: RestCall) => {
  const asked = query.order_id ?? query.wallet_order_id;
  const sale = activitiesOf(world, store).find(
    ({ id, user_reference_no }) => String(id) === asked || user_reference_no === asked,
  );
  if (!sale) throw new Refusal(['Walang ganitong resibo.', 'There is no such receipt.']);
  return { receipt: `${origin}${receiptPath}${sale.id}` };
};

export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: { [`GET ${GET_HISTORY_RECEIPT}`]: receipt },
    WALLETS_API_BASE_URL: { [`GET ${GET_WALLET_RECEIPT}`]: receipt },
    BILL_PAYMENTS_API_BASE_URL: { [`GET ${GET_RECEIPT}`]: receipt },
  },
  pages: {
    [`${receiptPath}:sale`]: ({ world, path }) => {
      const [found] = world.stores.flatMap((store) =>
        activitiesOf(world, store)
          .filter(({ id }) => String(id) === path.sale)
          .map((sale) => ({ sale, payment: servicePaymentOf(world, store, sale.user_reference_no) })),
      );
      if (!found) return page(world, ['Walang ganitong resibo', 'There is no such receipt']);
      const { sale, payment } = found;
      const lines: readonly [Words, string | undefined][] = [
        [['Kanino binayad', 'Paid to'], sale.provider_name],
        [['Para sa', 'For'], sale.product_offering],
        [['Number o account', 'Number or account'], sale.account_number],
        [['Halaga', 'Amount'], inPesos(payment?.price ?? payment?.worth ?? sale.total_amount_paid)],
        [['Petsa', 'Date'], writtenTime(sale.txn_date_time_ph)],
        [['Reference number', 'Reference number'], String(sale.id)],
      ];
      return page(
        world,
        ['Resibo', 'Receipt'],
        ...lines.flatMap(([name, value]) => (value ? `${inLanguage(world, name)}: ${escaped(value)}` : [])),
      );
    },
  },
} satisfies Service;
