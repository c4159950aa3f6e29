import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { LATE_FEE_SERVICE_NAME } from '@/contract/credit';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { restPaths } from '@/contract/paths/restPaths';
import type {
  BillPayment,
  BillSummary,
  CreditTransactionRecord,
  InstallmentBillSummary,
} from '@/contract/records/credit';
import { STATUS_TYPES } from '@/contract/transactions';
import { numberedPage } from '../../paging';
import { payment } from '../../payment';
import { notPaid, type RestCall, type Service } from '../../service';
import { inLanguage } from '../../settings';
import {
  allBillsOf,
  type BilledPart,
  type CreditBillPayment,
  creditUsesOf,
  optionById,
  partsToPay,
  payBill,
} from '../../world/credit/credit';
import type { CreditUse } from '../../world/credit/creditUse';
import { sendMessage } from '../../world/inbox';
import { inPesos, money, sum } from '../../world/money';
import { addActivity } from '../../world/orders/activities';
import { bankPaymentOf, bankPaymentPath, openBankPayment } from '../../world/payments/bankPayments';
import type { Store } from '../../world/store';
import { localTime } from '../../world/time';
import { ownAccount } from '../../world/wallet/bankLinks';
import { perStore, type World } from '../../world/world';
import { billRecord } from './credit';

const {
  BILL_SUMMARY,
  CLEAR_CREDIT,
  CLEAR_OUTSTANDING_DUE,
  GET_TRANSACTIONS,
  INITIATE_PAYMENT,
  INSTALLMENT_BILL_SUMMARY,
} = restPaths.MY_LEDRA;

const transaction = ({ accountId }: Store, use: CreditUse, part?: BilledPart): Partial<CreditTransactionRecord> => {
  const { amount, fee } = part ?? { amount: use.amount + use.fee, fee: use.fee };
  const isPart = Boolean(part && use.parts.length > 1);
  return {
    id: Number(part?.id ?? use.id),
    account_id: Number(accountId),
    credit_service_id: 1,
    principal_amount: money(amount - fee),
    interest_amount: money(fee),
    debit: money(amount),
    credit: '0.00',
    transaction_date: localTime(use.at),
    is_confirmed: 1,
    status: STATUS_TYPES.SUCCESS,
    remarks: use.name,
    credit_info_id: part?.bill ?? use.parts[0]?.bill,
    is_split_transaction: isPart ? 1 : 0,
    ...(isPart && { parent_transaction_id: Number(use.id) }),
  };
};

const idsIn = (ids: unknown) => (Array.isArray(ids) ? ids.map(String) : (String(ids ?? '').match(/\d+/g) ?? []));

/**
 * Finds the bill with the id in the request. All bills that have no number yet have the same id. So for such a bill,
 * the request also lists the purchases on the bill.
 */
const billOf = ({ world, store, query }: RestCall) => {
  const ids = idsIn(query.credit_transaction_ids);
  const named = allBillsOf(world, store).filter(({ id }) => id === Number(query.credit_info_id));
  return named.find(({ open }) => open.some(({ id }) => ids.includes(id))) ?? named[0];
};

const serviceNameOf = (name: string) => name.toLowerCase().replaceAll(' ', '_');

/** Adds up the purchases on a bill, separately for each service. Also lists the payments for this bill so far. */
const summary = (call: RestCall): BillSummary => {
  const parts = billOf(call)?.parts ?? [];
  const names = [...new Set(parts.map(({ use }) => use.name))];
  const payments = [...new Set(parts.flatMap(({ paidAt }) => paidAt ?? []))];
  return {
    credits_summary: names.map((name) => {
      const used = parts.filter(({ use }) => use.name === name);
      const isLateFee = serviceNameOf(name) === LATE_FEE_SERVICE_NAME;
      return {
        service_name: serviceNameOf(name),
        service_display_name: isLateFee ? inLanguage(call.world, ['Multa sa late', name]) : name,
        total_principal: money(sum(used.map(({ amount, fee }) => amount - fee))),
        total_interest: money(sum(used.map(({ fee }) => fee))),
      };
    }),
    payments_summary: payments.map((paidAt) => ({
      paid_on: localTime(paidAt),
      amount: money(sum(parts.filter((part) => part.paidAt === paidAt).map(({ amount }) => amount))),
    })),
  };
};

/** The summary of a purchase that is paid back in parts. Each part has a bill. */
const planSummary = ({ world, store, query }: RestCall): InstallmentBillSummary | null => {
  const bills = allBillsOf(world, store).filter(({ plan }) => plan?.id === query.ledra_installment_credit_info_id);
  const plan = bills[0]?.plan;
  if (!plan) return null;
  return {
    ledra_installment_summary: {
      initial_principal_amount: money(plan.amount),
      initial_interest_amount: money(plan.fee),
      initial_interest_percentage: optionById(plan.option)?.credit_interest,
      initial_due_amount: money(plan.amount + plan.fee),
      remarks: plan.name,
    },
    credit_info_summary: bills.map((bill) => billRecord(world, store, bill)),
  };
};

/**
 * Pays a bill and sends the owner a message. A payment by bank also gets an entry in the history. A payment with coins
 * has one already.
 */
const settleBill = (world: World, store: Store, payment: CreditBillPayment) => {
  payBill(world, store, payment);
  const { bill, transactions, amount, reference, by } = payment;
  const title = inLanguage(world, ['Bayad sa Ledra', 'Ledra payment']);
  if (by === 'bank') {
    addActivity(world, store, {
      category: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myLedra,
      subcategory: 'CREDIT',
      provider_name: title,
      user_reference_no: reference,
      app_status: telcoStatusCodes.STATUS_SUCCESSFUL,
      txn_amount: money(amount),
      total_amount_paid: money(amount),
      payment_method: inLanguage(world, ['Bangko', 'Bank']),
      additional_data: JSON.stringify({ bill_id: bill, transaction_ids: transactions }),
    });
  }
  const pesos = inPesos(amount);
  const text = inLanguage(world, [`Natanggap namin ang ${pesos}. Salamat!`, `We have received ${pesos}. Thank you!`]);
  sendMessage(world, store, { subject: title, text });
};

/** The part of a bill that a payment clears. Usually, this is the whole bill. */
const clearedPart = (world: World, store: Store, bill: Pick<CreditBillPayment, 'bill' | 'transactions' | 'amount'>) => {
  const parts = store.clearsBillsInPart ? partsToPay(world, store, bill) : [];
  if (parts.length < 2) return bill;
  // The app recognises a bill by its purchase with the lowest id. With this one open, the rest looks like the same bill.
  const cleared = parts.sort((a, b) => Number(a.id) - Number(b.id)).slice(1);
  return { ...bill, transactions: cleared.map(({ id }) => id), amount: sum(cleared.map((part) => part.amount)) };
};

const payByCoins = payment({
  reference: ({ body }) => body.client_order_id,
  amount: ({ body }) => body.amount,
  pay: ({ world, store, body }, amount) => {
    const { bill_id, credit_transaction_ids, client_order_id } = body;
    const asked = { bill: Number(bill_id), transactions: idsIn(credit_transaction_ids), amount };
    const cleared = clearedPart(world, store, asked);
    settleBill(world, store, { ...cleared, reference: String(client_order_id), by: 'coins' });
    return { status: STATUS_TYPES.SUCCESS, amount: money(amount), total_paid_amount: money(cleared.amount) };
  },
});

/** The id of each payment by bank. The key is the app's reference for the payment. */
const bankPaymentsOf = perStore(() => new Map<string, string>());

/** Begins a payment by bank. The bank takes the money only after the owner has entered a code on its page. */
const payByBank = ({ world, store, body, origin }: RestCall): BillPayment => {
  const { bill_id, credit_transaction_ids, reference_id, provider_payload } = body;
  const reference = String(reference_id);
  const amount = Number(body.amount);
  const known = bankPaymentOf(world, bankPaymentsOf(world, store).get(reference));
  if (known?.end === 'paid') return { status: STATUS_TYPES.SUCCESS, total_paid_amount: money(known.amount) };
  const account = ownAccount(world, store, JSON.parse(String(provider_payload)).xendit_account_id);
  if (account.status !== BANK_ACCOUNT_STATES.ACTIVE) {
    throw notPaid('I-link ulit ang account na ito.', 'Link this account again first.');
  }
  const bill = { bill: Number(bill_id), transactions: idsIn(credit_transaction_ids), amount };
  const ask = () => {
    const parts = partsToPay(world, store, bill);
    const asked = openBankPayment(world, {
      accountId: account.id,
      amount,
      settle: (isPaid) => {
        for (const part of parts) part.bankPayment = undefined;
        if (isPaid) settleBill(world, store, { ...bill, reference, by: 'bank' });
      },
    });
    for (const part of parts) part.bankPayment = asked.id;
    return asked;
  };
  const payment = known && !known.end ? known : ask();
  bankPaymentsOf(world, store).set(reference, payment.id);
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

export default {
  rest: {
    VELORA_API_BASE_URL: {
      [`GET ${BILL_SUMMARY}`]: summary,
      [`GET ${GET_TRANSACTIONS}`]: (call) => {
        const { world, store, query } = call;
        if (query.credit_info_id) return billOf(call)?.open.map((part) => transaction(store, part.use, part)) ?? [];
        const asked = { page: Number(query.page), per_page: Number(query.per_page) };
        return { data: numberedPage(creditUsesOf(world, store), asked).entries.map((use) => transaction(store, use)) };
      },
      [`GET ${INSTALLMENT_BILL_SUMMARY}`]: planSummary,
      [`POST ${CLEAR_CREDIT}`]: payByCoins,
      [`POST ${CLEAR_OUTSTANDING_DUE}`]: payByCoins,
      [`POST ${INITIATE_PAYMENT}`]: payByBank,
    },
  },
} satisfies Service;
