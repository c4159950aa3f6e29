import { coinGroups } from '@/contract/coins';
import { payment, paymentResult } from '../../payment';
import type { Call, Service } from '../../service';
import { payWithCoins } from '../../world/wallet/coins';

const pay = payment({
  reference: ({ body }) => body.reference,
  amount: ({ body }) => body.amount,
  pay: ({ world, store, body }, amount) => {
    payWithCoins(world, store, { amount, group: coinGroups.services, title: 'Test', details: '' });
    return { reference: body.reference, status: 'PAID', balance: store.coins };
  },
});

/** The simplest payment: it only takes coins. Flows use it to test the rules that all payments share. */
export default {
  schema: `
    type TestPayment { reference: String status: String balance: Float }
    extend type Query { test_payment(reference: String!): TestPayment }
    extend type Mutation { pay_test(reference: String!, amount: Float!): TestPayment }
  `,
  graphql: {
    test_payment: ({ reference }: { reference: string }, call: Call) => paymentResult(call, 'pay_test', reference),
    pay_test: (body: Record<string, unknown>, call: Call) =>
      pay(Object.assign(call, { body, route: 'pay_test', path: {}, query: {} })),
  },
  rest: {
    PAYMENTS_API_BASE_URL: {
      'POST test/pay': pay,
      'GET test/payment': (call) => paymentResult(call, 'POST test/pay', call.query.reference) ?? null,
    },
  },
} satisfies Service;
