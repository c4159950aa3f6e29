import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';
import { askStatus } from '@/services/payments/askStatus';
import type { PaymentKind, PaymentOutcome, Standing } from '@/services/payments/paymentKind';
import { tellResult } from '@/services/payments/unreadResults';
import { runOperation } from '@/services/requests/runOperation';
import type { RestBody } from '@/services/requests/sending/sendRest';

interface TestPayment {
  status?: string;
}

export const PAY_TEST = `mutation payTest($reference: String!, $amount: Float!) {
  response: pay_test(reference: $reference, amount: $amount) { status }
}`;

export const GET_TEST_PAYMENT = `query getTestPayment($reference: String!) {
  response: test_payment(reference: $reference) { status }
}`;

const texts = createTexts({ PAID: ['Natuloy ang bayad mo', 'Your payment went through'] });

const standing = (payment?: TestPayment | null): Standing | undefined =>
  payment?.status === 'PAID' ? 'paid' : undefined;
const onSettled = (outcome: PaymentOutcome<unknown, unknown>) => tellResult(outcome, outcome.text || texts.PAID);

/** Payments by a REST service, which may ask the owner to verify them. */
export const restPayments: PaymentKind<RestBody<TestPayment | null>> = {
  name: 'test',
  transactionType: 'TELCO_LOAD',
  standing: ({ data }) => standing(data),
  lookUp: async ({ reference }) => {
    const data = await askStatus<TestPayment>(envConfig.PAYMENTS_API_BASE_URL, 'test/payment', { reference });
    return data ? { ok: true, data } : undefined;
  },
  onSettled,
};

/** Payments by GraphQL. Orders are paid in this way. */
export const graphqlPayments: PaymentKind<{ response?: TestPayment | null }> = {
  name: 'testByGraphql',
  standing: ({ response }) => standing(response),
  lookUp: async ({ reference }) => {
    const asked = { query: GET_TEST_PAYMENT, variables: { reference }, location: 'GET_TEST_PAYMENT' };
    const answer = await runOperation<{ response?: TestPayment | null }>(asked);
    return answer.response ? answer : undefined;
  },
  onSettled,
};
