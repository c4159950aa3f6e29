import { restPaths } from '@/contract/paths/restPaths';
import { listCouponParams } from '@/contract/promotions';
import type { NewOrderItem } from '@/contract/records/order';
import { type Call, notPaid, Refusal, type Service, signedInOnly } from '../../service';
import { merchantOf } from '../../world/catalog/merchants';
import { creditOptions, dueOn } from '../../world/credit/creditOptions';
import { inPesos } from '../../world/money';
import { openCardSession } from '../../world/payments/cardPayments';
import { paymentProfilesOf } from '../../world/payments/paymentProfiles';
import { paymentSources } from '../../world/payments/paymentSources';
import { withAddresses } from '../../world/pictures/withAddresses';
import { localDate } from '../../world/time';
import { bankPaymentOptions } from '../../world/wallet/banks';
import type { World } from '../../world/world';

const schema = `
  type PaymentFee { type: String value: Float }
  type PaymentProfile {
    id: Int provider_source_id: Int promo_id: String fee: PaymentFee min: Float max: Float
  }
  type PaymentSession {
    payment_order_id: String payment_session_id: String payment_method: String order_id: String payment_id: String
  }
  type ExpectedBillingDate {
    service_name: String display_name: String interest_type: String credit_interest: Float billing_waiting_period: Int
    expected_billing_date: String status: String
  }
  extend type Query {
    get_payment_methods(merchant_id: String!, amount: Float!): [PaymentProfile]
    get_expected_billing_date(expected_confirmation_date: String!): [ExpectedBillingDate]
  }
  extend type Mutation {
    initiate_payment_session(
      merchant_id: String!, amount: Float!, merchant_profile_id: Int!, items: [NewOrderItem]!
    ): PaymentSession
  }
`;

interface SessionRequest {
  merchant_id: string;
  amount: number;
  merchant_profile_id: number;
  items: NewOrderItem[];
}

const card = paymentSources[0]?.id;

/**
 * The ways to pay with credit, each with the day on which the store has to pay the bill. The days until then are
 * counted from the date `confirmed`. Without this date, they are counted from today.
 */
const billingDates = (world: World, confirmed?: string, key?: string) => {
  const from = Date.parse(`${confirmed || localDate(world.now())}T00:00:00+08:00`);
  if (Number.isNaN(from)) throw new Refusal(['Mali ang petsa.', 'That is not a date.']);
  return creditOptions
    .filter(({ credit_service_key }) => !key || credit_service_key === key)
    .map((option) => ({
      ...option,
      expected_billing_date: localDate(dueOn(option, from)),
    }));
};

export default {
  schema,
  graphql: signedInOnly({
    get_payment_methods: ({ merchant_id }: { merchant_id: string }, { world, store }: Call) => {
      if (!merchantOf(merchant_id)) throw new Refusal(['Wala na ang supplier na ito.', 'This supplier is gone.']);
      return paymentProfilesOf(world, store, merchant_id, listCouponParams.fmcg);
    },
    /**
     * Begins a payment by card. After this, the owner types the card on a separate page. The order itself is placed
     * later, by `order_create`.
     */
    initiate_payment_session: (
      { merchant_id, amount, merchant_profile_id, items }: SessionRequest,
      { world, store }: Call,
    ) => {
      const profile = paymentProfilesOf(world, store, merchant_id, listCouponParams.fmcg).find(
        ({ id, provider_source_id }) => id === merchant_profile_id && provider_source_id === card,
      );
      if (!profile || !merchantOf(merchant_id) || !items.length) {
        throw notPaid('Hindi makakabayad gamit ang card dito.', "You can't pay this by card.");
      }
      if (!(amount >= Number(profile.min) && amount <= Number(profile.max))) {
        throw notPaid(
          `Puwede ang card mula ${inPesos(profile.min, 0)} hanggang ${inPesos(profile.max, 0)}.`,
          `Cards are for ${inPesos(profile.min, 0)} to ${inPesos(profile.max, 0)}.`,
        );
      }
      return openCardSession(world, {
        username: store.username,
        merchantId: merchant_id,
        amount,
        profileId: merchant_profile_id,
      });
    },
    get_expected_billing_date: (asked: { expected_confirmation_date: string }, { world, store }: Call) =>
      store.credit
        ? billingDates(world, asked.expected_confirmation_date).map((option) => ({
            ...option,
            service_name: option.credit_service_key,
            status: 'ACTIVE',
          }))
        : [],
  }),
  rest: {
    PAYMENTS_API_BASE_URL: {
      [`GET ${restPaths.TOKARA_WALLET.GET_PAYMENT_OPTIONS}`]: ({ store, origin }) =>
        store && [...paymentSources, ...withAddresses(bankPaymentOptions, origin)],
    },
    VELORA_API_BASE_URL: {
      [`GET ${restPaths.STORE_CREDIT_DETAILS.GET_EXPECTED_BILLING_DATE}`]: ({ world, store, query }) => {
        const dates = store.credit
          ? billingDates(world, query.expected_confirmation_date, query.credit_service_key)
          : [];
        return dates.find(({ is_default }) => is_default)?.expected_billing_date ?? '';
      },
      [`GET ${restPaths.STORE_CREDIT_DETAILS.GET_EXPECTED_BILLING_DATE}-options`]: ({ world, store, query }) =>
        store.credit
          ? billingDates(world, query.expected_confirmation_date, query.credit_service_key).map(
              ({ credit_service_option_id, expected_billing_date }) => ({
                credit_service_option_id,
                expected_billing_date,
              }),
            )
          : [],
    },
  },
} satisfies Service;
