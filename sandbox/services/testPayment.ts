import { payment } from '../payment';
import type { Service } from '../service';
import { coinGroups, payWithCoins } from '../world/coins';

/** The smallest payment there is: coins for a reference. Flows use it to try what holds for every payment. */
export default {
  rest: {
    PAYMENTS_API_BASE_URL: {
      'POST test/pay': payment({
        reference: ({ body }) => body.reference,
        amount: ({ body }) => body.amount,
        pay: ({ world, store, body }, amount) => {
          payWithCoins(world, store, { amount, group: coinGroups.services, title: 'Test', details: '' });
          return { reference: body.reference, status: 'PAID', balance: store.coins };
        },
      }),
    },
  },
} satisfies Service;
