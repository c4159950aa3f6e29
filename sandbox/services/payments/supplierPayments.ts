import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { coinGroups } from '@/contract/coins';
import { restPaths } from '@/contract/paths/restPaths';
import { PAYMENT_METHODS } from '@/contract/payments';
import { listCouponParams } from '@/contract/promotions';
import { STATUS_TYPES, TRANSACTION_STATUS } from '@/contract/transactions';
import { NeedsApproval } from '../../approval';
import { payment } from '../../payment';
import { notPaid, Refusal, type RestCall, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { returnCredit, takeCredit } from '../../world/credit/credit';
import { suppliers } from '../../world/eservices/billers';
import { inPesos, money } from '../../world/money';
import { addActivity } from '../../world/orders/activities';
import { paymentProfilesOf } from '../../world/payments/paymentProfiles';
import { paymentSources } from '../../world/payments/paymentSources';
import { amountOf, supplierCodeOf, supplierWithCode } from '../../world/payments/supplierCodes';
import { localTime, utcTime } from '../../world/time';
import { addCoins, payWithCoins, refund } from '../../world/wallet/coins';
import { perStore } from '../../world/world';
import { page } from '../pages';

interface SupplierPayment {
  status: keyof typeof STATUS_TYPES;
  receipt_url: string;
  error_message: string;
  bank: { display_name: string; name: string };
  account_number: string;
  reference_number: string;
  amount: number;
  created_at: string;
  payment_method: string;
}

const receiptPath = '/pages/receipts/';

/** The payments of each store, by the ids that the app gave them. */
const paymentsOf = perStore(() => new Map<string, SupplierPayment>());

interface Body {
  entity_id?: unknown;
  payment_type?: string;
  credit_service_key?: string;
  credit_service_option_id?: unknown;
  raw_string?: string;
  payment_id?: string;
  store_id?: unknown;
  remarks?: { supplierName?: string };
  /** Test builds of the app set this to choose the result of the risk check. */
  transaction_status?: string;
}

const payeeOf = ({ world, body }: RestCall, isLoan: boolean) => {
  const { entity_id, remarks } = body as Body;
  const known = supplierWithCode(world, entity_id) ?? suppliers.find(({ id }) => String(id) === String(entity_id));
  if (known) return known;
  if (isLoan && remarks?.supplierName) return { name: remarks.supplierName };
  throw notPaid('Hindi namin kilala ang supplier na ito.', "We don't know this supplier.");
};

/** Payments to supplier 203 fail after they were accepted. Payments to supplier 204 stay unfinished. */
const endings: Record<string, keyof typeof STATUS_TYPES | undefined> = { '203': 'FAILED', '204': 'PENDING' };

const create = (isLoan = false) =>
  payment({
    reference: ({ body }) => body.payment_id,
    amount: ({ body }) => body.amount,
    pay: (call, amount) => {
      const { world, store, body, origin } = call;
      const { entity_id, payment_type = '', raw_string, store_id, transaction_status, ...more } = body as Body;
      if (transaction_status === TRANSACTION_STATUS.AUTHORIZE && !call.approved) throw new NeedsApproval();
      if (transaction_status === TRANSACTION_STATUS.REJECT) {
        const headers = { 'x-risk-state': TRANSACTION_STATUS.REJECT };
        throw new Refusal(['Hindi pinayagan ang bayad.', "This payment isn't allowed."], { headers });
      }
      if (String(store_id) !== store.storeId) throw notPaid('Hindi ito ang tindahan mo.', "This isn't your store.");
      const payee = payeeOf(call, isLoan);
      const { name } = payee;
      // The scanned code. The app sends it as `entity_id`, or as `raw_string` if `entity_id` is the supplier's id.
      const text = 'code' in payee && payee.code === String(entity_id) ? payee.code : raw_string;
      const code = text === undefined ? undefined : supplierCodeOf(world, text);
      const asked = code && amountOf(code);
      if (text !== undefined && (!code || ![code.id, code.code].includes(String(entity_id)))) {
        throw notPaid('Hindi na puwede ang code na ito.', 'This code can no longer be paid.');
      }
      if (asked && asked !== amount) {
        throw notPaid(`${inPesos(asked)} ang hinihingi ng code.`, `The code asks for ${inPesos(asked)}.`);
      }

      const id = more.payment_id || world.newId('payment-');
      /** The number that the owner reads, on the receipt and in the history. */
      const number = world.newId();
      const method = payment_type.toLowerCase();
      if (method === PAYMENT_METHODS.TOKARA) {
        payWithCoins(world, store, { amount, group: coinGroups.qr, title: name, details: number });
      } else if (method === PAYMENT_METHODS.LEDRA) {
        const option = String(more.credit_service_option_id ?? '');
        takeCredit(world, store, { key: more.credit_service_key ?? '', option, amount, reference: id, name });
      } else throw notPaid('Pumili ng ibang paraan ng pagbayad.', 'Please choose another way to pay.');

      const status = ('id' in payee && endings[String(payee.id)]) || STATUS_TYPES.SUCCESS;
      if (status === STATUS_TYPES.FAILED) {
        if (method === PAYMENT_METHODS.LEDRA) returnCredit(world, store, id);
        else addCoins(world, store, { amount, group: coinGroups.qr, title: refund, details: name });
      }
      if (code && asked && status !== STATUS_TYPES.FAILED) code.paidBy = id;
      paymentsOf(world, store).set(id, {
        status,
        receipt_url: status === STATUS_TYPES.SUCCESS ? `${origin}${receiptPath}${id}` : '',
        error_message:
          status === STATUS_TYPES.FAILED
            ? inLanguage(world, [
                `Hindi tinanggap ng ${name} ang bayad. Ibinalik na ito sa iyo.`,
                `${name} didn't take the payment. You have your money back.`,
              ])
            : '',
        // The money of a loan goes to the store's own GCash account. The owner then pays the supplier with this money.
        bank: isLoan ? { display_name: 'GCash', name: 'gcash' } : { display_name: name, name },
        account_number: isLoan ? store.mobile : '',
        reference_number: number,
        amount,
        created_at: utcTime(world.now()),
        payment_method: method,
      });
      addActivity(world, store, {
        id: Number(number),
        category: ACTIVITY_CATEGORY_CAMELCASE_NAMES.supplierPayments,
        subcategory: 'SUPPLIERS',
        provider_name: name,
        user_reference_no: id,
        app_status: status,
        txn_amount: money(amount),
        total_amount_paid: money(amount),
        payment_method: method,
      });
      return { payment_id: id };
    },
  });

/** The details of a payment by its id, or null if this store has no such payment. */
const details = ({ world, store, query }: RestCall) => paymentsOf(world, store).get(query.payment_id ?? '') ?? null;

const { CREATE_PAYMENT, GET_PAYMENT_STATUS } = restPaths.SCAN_QR;

const receipt = ({ world, path }: RestCall) => {
  const paid = world.stores.map((store) => paymentsOf(world, store).get(String(path.payment))).find(Boolean);
  if (paid?.status !== STATUS_TYPES.SUCCESS) return page(world, ['Walang ganitong resibo', 'There is no such receipt']);
  const { bank, amount, reference_number, created_at } = paid;
  return page(
    world,
    ['Resibo', 'Receipt'],
    bank.name,
    inPesos(amount),
    reference_number,
    localTime(Date.parse(`${created_at}Z`)),
  );
};

/** Payments to suppliers who aren't in the app's catalog, and loans in cash. */
export default {
  rest: {
    OUTBOUND_PAY_API_BASE_URL: {
      [`GET ${restPaths.OUTBOUND.GET_OUTBOUND_PAYMENT_METHODS}`]: ({ world, store, query }) =>
        paymentProfilesOf(
          world,
          store,
          supplierWithCode(world, query.entity_id)?.id ?? query.entity_id ?? '',
          listCouponParams.outbound_payments,
        )
          .map((profile) => ({
            ...profile,
            source: { code: paymentSources.find(({ id }) => id === profile.provider_source_id)?.source.name },
          }))
          .map(({ id, promo_id, fee, source }) => ({ id, promo_id, fee, source })),
      [`POST ${CREATE_PAYMENT}`]: create(),
      [`GET ${GET_PAYMENT_STATUS}`]: details,
    },
    SCAN_TO_PAY_API_BASE_URL: { [`POST ${CREATE_PAYMENT}`]: create(), [`GET ${GET_PAYMENT_STATUS}`]: details },
    CASH_LOAN_API_BASE_URL: {
      [`POST ${CREATE_PAYMENT}`]: create(true),
      [`GET ${restPaths.CASH_LOAN.GET_ORDER_DETAILS}`]: details,
    },
  },
  pages: { [`${receiptPath}:payment`]: receipt },
} satisfies Service;
