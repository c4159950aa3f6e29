import { eServicePaths } from '@/contract/eServicePaths';
import { notPaid, type Service } from '../service';
import { requestTopUp } from '../world/topUps';

export default {
  rest: {
    WALLETS_API_BASE_URL: {
      /** Nothing is paid yet: coins come once the rider has the cash. */
      [`POST ${eServicePaths.wallets.POST_REQUEST_TOPUP}`]: ({ world, store, body }) => {
        const amount = Number(body.amount);
        if (!(amount > 0)) throw notPaid('Ilagay ang halaga ng top-up.', 'Enter how much you will top up.');
        if (String(body.store_username) !== store.username)
          throw notPaid('Hindi ito ang tindahan mo.', "This isn't your store.");
        return requestTopUp(world, store, {
          c_order_id: String(body.c_order_id),
          by: 'rider',
          amount,
          fee: Number(body.processing_fee) || 0,
          requested_delivery_date: String(body.date ?? ''),
        });
      },
    },
  },
} satisfies Service;
