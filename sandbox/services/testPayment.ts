import { payment } from '../payment';
import type { Service } from '../service';
import { payWithCoins } from '../world/balances';

/** The smallest payment there is: coins for a reference. Flows use it to try what holds for every payment. */
export default {
  rest: {
    PAYMENTS_API_BASE_URL: {
      'POST test/pay': payment({
        reference: ({ reference }) => reference,
        amount: ({ amount }) => amount,
        pay: ({ store, body }, amount) => {
          payWithCoins(store, amount);
          return { reference: body.reference, status: 'PAID', balance: store.coins };
        },
      }),
    },
  },
} satisfies Service;
