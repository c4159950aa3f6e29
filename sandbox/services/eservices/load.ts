import { NETWORK_OFFLINE, telcoStatusCodes } from '@/contract/eServiceCodes';
import { paymentModeCodes } from '@/contract/eServices';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { NOT_PAID } from '@/contract/payments';
import type { LoadProduct, LoadProvider } from '@/contract/records/eServiceProvider';
import { payment } from '../../payment';
import { Refusal, type RestCall, type Service } from '../../service';
import type { Words } from '../../settings';
import { loadProductsOf, loadProvidersOf, slowNetwork } from '../../world/eservices/eServices';
import { couponOf, paySale, type ServicePayment, servicePaymentOf } from '../../world/eservices/servicePayments';
import { toCentavo } from '../../world/money';
import { withAddresses } from '../../world/pictures/withAddresses';

const { GET_PROVIDER_STATUS, GET_PROVIDER_PRODUCTS, POST_TELCO_LOAD, GET_ORDER_STATUS, GET_MULTIPLE_ORDER_STATUS } =
  eServicePaths.telco;
const { INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403 } = telcoStatusCodes;

const refuse = (words: Words, reason: NonNullable<Refusal['details']['reason']> = { code: STATUS_CODE_400 }) =>
  new Refusal(words, { code: NOT_PAID, reason });

const isFor = ({ is_mobile_number, sample_format = '' }: LoadProvider, account: string) =>
  is_mobile_number
    ? /^09\d{9}$/.test(account)
    : account.length > 0 && account.length <= (sample_format.length || Number.POSITIVE_INFINITY);

/**
 * The provider and the product that the request names. Refuses the request if the store can't sell this product to the
 * customer now.
 */
const wanted = ({ world, store, body }: RestCall): [LoadProvider, LoadProduct] => {
  const provider = loadProvidersOf(world).find(({ key }) => key === body.provider);
  const product = loadProductsOf(world, String(body.provider)).find(({ id }) => String(id) === String(body.sku_id));
  if (store.services.TELCO !== 'ACTIVE' || String(body.account_id) !== store.accountId) {
    throw refuse(['Hindi ka pa puwedeng magbenta ng load.', "You can't sell load yet."], { code: STATUS_CODE_403 });
  }
  if (!provider || !product) throw refuse(['Wala na ang produktong ito.', 'This product is no longer sold.']);
  if (provider.status !== '1') {
    const words = [`Hindi available ang ${provider.name} ngayon.`, `${provider.name} is down right now.`] as const;
    throw refuse(words, { code: STATUS_CODE_403, title: NETWORK_OFFLINE, retry: 1 });
  }
  if (!isFor(provider, String(body.phone_number ?? ''))) {
    throw refuse(['Hindi tama ang number.', 'This number isn’t right.']);
  }
  return [provider, product];
};

const payeeOf = ({ body }: RestCall) => [body.provider, body.sku_id, body.phone_number, Number(body.amount)].join(' ');

const sell = payment({
  reference: ({ body }) => body.order_id,
  amount: ({ body }) => body.amount,
  pay: (call, amount) => {
    const { world, store, body } = call;
    const [provider, product] = wanted(call);
    const coupon = couponOf(world, store, body);
    const price = product.face_value ?? 0;
    if (toCentavo(amount) !== Math.max(0, toCentavo(price - (coupon?.discount ?? 0)))) {
      throw refuse([
        'Nagbago ang presyo. Piliin ulit ang load.',
        'The price has changed. Please choose the load again.',
      ]);
    }
    const earned = product.rebates?.[body.payment_mode === paymentModeCodes.LEDRA ? 'vlora' : 'pmora'];
    const sale = {
      reference: String(body.order_id || world.newId('load-')),
      subcategory: 'TELCO',
      payee: payeeOf(call),
      provider: provider.name,
      product: product.display_name ?? '',
      account: String(body.phone_number),
      worth: price,
      amount,
      rebate: toCentavo((earned?.rebate_value ?? 0) + (coupon?.rebate ?? 0)),
      couponSession: coupon?.session,
      takes: provider.key === slowNetwork ? 120_000 : 0,
    };
    const sold = paySale(world, store, sale, body);
    coupon?.take();
    return sold;
  },
});

const told = ({ reference, status, rebate }: ServicePayment) => ({
  transaction_status: status,
  client_order_id: reference,
  estimated_telco_rebate_details: { rebate_value: rebate },
});

const findLoad = ({ world, store }: RestCall, reference: unknown) => {
  const found = servicePaymentOf(world, store, reference);
  return found?.subcategory === 'TELCO' ? found : undefined;
};

/** Load for phones, and codes for games and films. */
export default {
  rest: {
    TELCO_API_BASE_URL: {
      [`GET ${GET_PROVIDER_STATUS}`]: ({ world, query, origin }) => {
        const list = withAddresses(loadProvidersOf(world), origin);
        return query.key
          ? { telcoProviderDetail: list.find(({ key }) => key === query.key) }
          : { telcoProviderDetails: { list } };
      },
      [`GET ${GET_PROVIDER_PRODUCTS}`]: ({ world, query }) => loadProductsOf(world, query.key),
      [`POST ${POST_TELCO_LOAD}`]: (call) => {
        const known = findLoad(call, call.body.order_id);
        if (known && known.payee !== payeeOf(call)) {
          throw refuse(['Ibang load na ang may ganitong number.', 'Another load goes by this id.'], {
            code: INVALID_CLIENT_ID,
          });
        }
        return told(known ?? (sell(call) as ServicePayment));
      },
      [`GET ${GET_ORDER_STATUS}`]: (call) => {
        const load = findLoad(call, call.query.order_id);
        return load ? told(load) : null;
      },
      [`GET ${GET_MULTIPLE_ORDER_STATUS}`]: (call) =>
        (JSON.parse(call.query.order_ids ?? '[]') as readonly string[]).flatMap((id) => {
          const load = findLoad(call, id);
          return load ? [{ transaction_order_id: id, transaction_status: load.status }] : [];
        }),
    },
  },
} satisfies Service;
