import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import type { BillPayment, CreditTransactionRecord } from '@/contract/records/credit';
import { restPaths } from '@/contract/restPaths';
import { STATUS_TYPES } from '@/contract/transactions';
import { numberedPage } from '../paging';
import { payment } from '../payment';
import { notPaid, type RestCall, type Service } from '../service';
import { ownAccount } from '../world/bankLinks';
import { type BankPayment, bankPaymentPath, openBankPayment } from '../world/bankPayments';
import { billsOf, type CreditUse, creditUsesOf, payBill, usesToPay } from '../world/credit';
import { money, sum } from '../world/money';
import type { Store } from '../world/stores';
import { localTime } from '../world/time';
import { perStore } from '../world/world';

const {
  BILL_SUMMARY,
  GET_TRANSACTIONS,
  CLEAR_CREDIT,
  CLEAR_OUTSTANDING_DUE,
  INITIATE_PAYMENT,
  INSTALLMENT_BILL_SUMMARY,
} = restPaths.MY_LEDRA;

const transaction = ({ accountId }: Store, { id, amount, name, at }: CreditUse): Partial<CreditTransactionRecord> => ({
  id: Number(id),
  account_id: Number(accountId),
  credit_service_id: 1,
  debit: money(amount),
  credit: '0.00',
  transaction_date: localTime(at),
  is_confirmed: 1,
  status: STATUS_TYPES.SUCCESS,
  remarks: name,
});

const usesOfBill = ({ world, store, query }: RestCall) =>
  billsOf(world, store).find(({ id }) => id === Number(query.credit_info_id))?.uses ?? [];

/** What it was used for, by service. Fees are charged with the purchases. */
const summary = (call: RestCall) => {
  const uses = usesOfBill(call);
  const names = [...new Set(uses.map(({ name }) => name))];
  return {
    credits_summary: names.map((name) => ({
      service_name: name.toLowerCase().replaceAll(' ', '_'),
      service_display_name: name,
      total_principal: money(sum(uses.filter((use) => use.name === name).map(({ amount }) => amount))),
      total_interest: '0.00',
    })),
    payments_summary: [],
  };
};

const idsOf = (ids: unknown) => (Array.isArray(ids) ? ids.map(String) : []);

const payByCoins = payment({
  reference: ({ body }) => body.client_order_id,
  amount: ({ body }) => body.amount,
  pay: ({ world, store, body }, amount) => {
    const { bill_id, credit_transaction_ids, client_order_id } = body;
    payBill(world, store, {
      ...{ bill: Number(bill_id), transactions: idsOf(credit_transaction_ids), amount },
      ...{ reference: String(client_order_id), by: 'coins' },
    });
    return { status: STATUS_TYPES.SUCCESS, amount: money(amount), total_paid_amount: money(amount) };
  },
});

const bankPaymentsOf = perStore(() => new Map<string, BankPayment>());

/** The bank asks for a code on its own page, and only then takes the money. */
const payByBank = ({ world, store, body, origin }: RestCall): BillPayment => {
  const { bill_id, credit_transaction_ids, reference_id, provider_payload } = body;
  const reference = String(reference_id);
  const amount = Number(body.amount);
  const known = bankPaymentsOf(world, store).get(reference);
  if (known?.end === 'paid') return { status: STATUS_TYPES.SUCCESS, total_paid_amount: money(known.amount) };
  const account = ownAccount(world, store, JSON.parse(String(provider_payload)).xendit_account_id);
  if (account.status !== BANK_ACCOUNT_STATES.ACTIVE) {
    throw notPaid('I-link ulit ang account na ito.', 'Link this account again first.');
  }
  const bill = { bill: Number(bill_id), transactions: idsOf(credit_transaction_ids), amount };
  usesToPay(world, store, bill);
  const payment =
    known && !known.end
      ? known
      : openBankPayment(world, {
          ...{ accountId: account.id, amount },
          settle: (isPaid) => {
            if (isPaid) payBill(world, store, { ...bill, reference, by: 'bank' });
          },
        });
  bankPaymentsOf(world, store).set(reference, payment);
  return {
    status: STATUS_TYPES.PENDING,
    payment_service_resp: {
      payment_payload: {
        checkout_url: `${origin}${bankPaymentPath}${payment.id}`,
        success_redirect_url: `${origin}${payment.ends.success}`,
        failure_redirect_url: `${origin}${payment.ends.failure}`,
      },
    },
  };
};

/** The bills of store credit: what they are made of, and their payment. */
export default {
  rest: {
    VELORA_API_BASE_URL: {
      [`GET ${BILL_SUMMARY}`]: summary,
      [`GET ${GET_TRANSACTIONS}`]: (call) => {
        const { world, store, query } = call;
        if (query.credit_info_id) return usesOfBill(call).map((use) => transaction(store, use));
        const asked = { page: Number(query.page), per_page: Number(query.per_page) };
        return { data: numberedPage(creditUsesOf(world, store), asked).entries.map((use) => transaction(store, use)) };
      },
      [`GET ${INSTALLMENT_BILL_SUMMARY}`]: () => ({ credit_info_summary: [] }),
      [`POST ${CLEAR_CREDIT}`]: payByCoins,
      [`POST ${CLEAR_OUTSTANDING_DUE}`]: payByCoins,
      [`POST ${INITIATE_PAYMENT}`]: payByBank,
    },
  },
} satisfies Service;
