import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { restPaths } from '@/contract/paths/restPaths';
import type { ActivityRecord } from '@/contract/records/activity';
import type { ServiceSale, ServiceSaleDetail } from '@/contract/records/eServicePayment';
import type { RestCall, Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../../world/catalog/slug';
import { servicePaymentsOf } from '../../world/eservices/servicePayments';
import { activitiesOf } from '../../world/orders/activities';
import { writtenTime } from '../../world/time';

const pageSize = 10;

const methods: Readonly<Record<string, string>> = { tokara: 'Brivo Wallet', ledra: 'Ledra' };

/**
 * Lists what the store has sold to its customers through the services, the newest first. Calls `servicePaymentsOf`,
 * because that function updates the status of each sale.
 */
const salesOf = ({ world, store }: RestCall) => {
  servicePaymentsOf(world, store);
  return activitiesOf(world, store).filter(({ category }) => category === kinds.myDUridu);
};

/** The app expects times in this form: "Mon Jan 15 2024 14:30:00". */
const fiveParts = (time = '') => {
  const [day = '', hours = ''] = time.split(' ');
  return `${new Date(`${day}T00:00:00`).toDateString()} ${hours}`;
};

const logoOf = ({ provider_name = '' }: ActivityRecord, origin: string) =>
  `${origin}/pictures/providers/${slug(provider_name)}.svg`;

/** The app shows this text as it is, so it needs commas and two decimals. */
const amountOf = ({ total_amount_paid }: ActivityRecord) =>
  Number(total_amount_paid).toLocaleString('en-US', { minimumFractionDigits: 2 });

const toSale = (sale: ActivityRecord, origin: string): ServiceSale => ({
  id: String(sale.id),
  provider_name: sale.provider_name,
  provider_image: logoOf(sale, origin),
  product_offering: sale.product_offering,
  product_config_code: '',
  account_number: sale.account_number || sale.user_reference_no,
  total_amount_paid: amountOf(sale),
  app_status: sale.app_status?.toUpperCase(),
  txn_date_time_ph: fiveParts(sale.txn_date_time_ph),
});

const history = (call: RestCall) => {
  const { page = '1', search = '' } = call.query;
  const asked = search.trim().toLowerCase();
  const start = (Number(page) - 1) * pageSize;
  return salesOf(call)
    .filter(({ id, provider_name, product_offering, account_number, user_reference_no }) =>
      [id, provider_name, product_offering, account_number, user_reference_no].join(' ').toLowerCase().includes(asked),
    )
    .slice(start, start + pageSize)
    .map((sale) => toSale(sale, call.origin));
};

/** The details of one sale. The list is empty if the store has no such sale. */
const details = (call: RestCall): { details: ServiceSaleDetail[] } | null => {
  const { order_id, user_reference_no } = call.query;
  const sale = salesOf(call).find(({ id, user_reference_no: reference }) =>
    order_id ? String(id) === order_id || reference === order_id : reference === user_reference_no,
  );
  if (!sale) return { details: [] };
  const say = (words: Words) => inLanguage(call.world, words);
  const line = (words: Words, value = '', type = 'text') => ({ key: say(words), value, type });
  const isDone = sale.app_status?.toUpperCase() === 'SUCCESSFUL';
  return {
    details: [
      {
        status: sale.app_status?.toUpperCase(),
        image: logoOf(sale, call.origin),
        product_offering: sale.product_offering,
        amount_paid: amountOf(sale),
      },
      {
        name: say(['Detalye', 'Details']),
        rank: 1,
        sub_views: [
          line(['Petsa', 'Date'], writtenTime(sale.txn_date_time_ph)),
          line(['Kanino binayad', 'Paid to'], sale.provider_name),
          ...(sale.account_number ? [line(['Number o account', 'Number or account'], sale.account_number)] : []),
          line(['Reference number', 'Reference number'], String(sale.id)),
        ],
      },
      {
        name: say(['Bayad', 'Payment']),
        rank: 2,
        sub_views: [
          line(['Halaga', 'Amount'], sale.txn_amount, 'amount'),
          line(['Binayad gamit ang', 'Paid with'], methods[(sale.payment_method ?? '').toLowerCase()]),
        ],
      },
      {
        sub_views: [
          { key: isDone ? say(['Tingnan ang resibo', 'See the receipt']) : '' },
          { key: say(['Mag-report ng problema', 'Report an issue']), mapping: { concern: 1 } },
        ],
      },
    ],
  };
};

const { GET_HISTORY, GET_DETAILS } = restPaths.TRANSACTION_HISTORY;

export default {
  rest: {
    TRANSACTION_HISTORY_API_BASE_URL: { [`GET ${GET_HISTORY}`]: history, [`GET ${GET_DETAILS}`]: details },
  },
} satisfies Service;
