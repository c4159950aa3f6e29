import { eServicePaths } from '@/contract/eServicePaths';
import type { ResponseUrls } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { notPaid, type RestCall, type Service } from '../service';
import { feeOf, topUpOption } from '../world/topUpOptions';
import { requestTopUp, type TopUp } from '../world/topUps';
import { checkoutAddress, counterAddress, endAddresses } from './paymentPages';

const { SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP } = TOPUP_RECHARGE_TYPE;
const byRider: readonly number[] = [SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP];

/** What it costs is agreed here; it is paid on a page. */
const askOnline = (call: RestCall, amount: number): ResponseUrls => {
  const { world, store, body, base } = call;
  const option = topUpOption(world, body.provider_source_id);
  if (!option?.is_enabled) throw notPaid('Hindi ito magagamit ngayon.', "This can't be used now.");
  const { min_amount = 0, max_amount = Number.POSITIVE_INFINITY } = option;
  if (amount < min_amount || amount > max_amount) {
    throw notPaid(`Mula ₱${min_amount} hanggang ₱${max_amount} lang.`, `Only from ₱${min_amount} to ₱${max_amount}.`);
  }
  const fee = feeOf(option, amount);
  if (fee !== Number(body.processing_fee)) {
    throw notPaid('Nagbago ang service fee. Subukan ulit.', 'The service fee has changed. Please try again.');
  }
  const topUp = requestTopUp(world, store, {
    c_order_id: String(body.c_order_id),
    by: 'online',
    way: option.heading,
    amount,
    fee,
  });
  const reference_id = topUp.id;
  if (option.category_id === TOPUP_CATEGORIES.OVER_THE_COUNTER) {
    return { payment_url: counterAddress(base, topUp), reference_id };
  }
  const isPortal = option.category_id === TOPUP_CATEGORIES.ONE_TIME_PAYMENT;
  return { checkout_url: checkoutAddress(base, topUp, isPortal), ...endAddresses(base, topUp, isPortal), reference_id };
};

/** Nothing is paid yet: coins come once the rider has the cash. */
const askRider = ({ world, store, body }: RestCall, amount: number): TopUp =>
  requestTopUp(world, store, {
    c_order_id: String(body.c_order_id),
    by: 'rider',
    amount,
    fee: Number(body.processing_fee) || 0,
    requested_delivery_date: String(body.date ?? ''),
  });

export default {
  rest: {
    WALLETS_API_BASE_URL: {
      [`POST ${eServicePaths.wallets.POST_REQUEST_TOPUP}`]: (call) => {
        const { store, body } = call;
        const amount = Number(body.amount);
        if (!(amount > 0)) throw notPaid('Ilagay ang halaga ng top-up.', 'Enter how much you will top up.');
        if (String(body.store_username) !== store.username) {
          throw notPaid('Hindi ito ang tindahan mo.', "This isn't your store.");
        }
        return byRider.includes(Number(body.recharge_type_id)) ? askRider(call, amount) : askOnline(call, amount);
      },
    },
  },
} satisfies Service;
