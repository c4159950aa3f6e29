import {
  CASH_LOAN_SERVICE_KEY,
  COOLING_PERIOD_ERROR_CODE,
  LedraServiceTypes,
  PAYMENT_CONFIRMATION_PENDING,
} from '@/contract/credit';
import { restPaths } from '@/contract/paths/restPaths';
import type { CreditLimit, CreditServiceOption, LedraBillRecord, StoreCreditDetails } from '@/contract/records/credit';
import { type Call, Refusal, type RestCall, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { type Bill, billsOf, creditOf, isAtBank } from '../../world/credit/credit';
import { collectionDay, creditOptions, isPlan } from '../../world/credit/creditOptions';
import { money, sum } from '../../world/money';
import { atNewPrice } from '../../world/newPrices';
import type { Store } from '../../world/store';
import { day, localDate } from '../../world/time';
import { perStore, type World } from '../../world/world';

const {
  GET_CREDIT_OPTIONS_LIST,
  GET_LIMITS: GET_CREDIT_LIMITS,
  GET_STORES_LIST,
  GET_UNIFIED_STORE_DETAILS,
} = restPaths.STORE_CREDIT_DETAILS;
const { GET_LIMITS, REQUEST_NEW_LIMIT } = restPaths.REQUEST_CREDIT_LINE;

/** The store has had credit, but may never use it again. */
const isTakenBack = ({ credit, services }: Store) => credit && services.LEDRA === 'INACTIVE';

const storeInfo = (world: World, store: Store): StoreCreditDetails => {
  const { limit, available, overdue } = creditOf(world, store);
  return {
    id: Number(store.storeId),
    account_id: Number(store.accountId),
    username: store.username,
    is_kyc_done: isTakenBack(store) ? -1 : store.requirements.kyc === 'COMPLETED' ? 1 : 0,
    max_credit_limit: money(limit),
    available_credit_limit: money(available),
    unpaid_credit_info_balance: money(overdue),
    account_category_id: 1,
    is_velora_blocked: store.services.LEDRA === 'BLOCKED' ? 1 : 0,
    allow_cli_inc_request: !isTakenBack(store),
    collection_day: collectionDay,
  };
};

/**
 * The text that says after how many days the owner has to pay. The owner may get some more days, because all purchases
 * of a week are on one bill.
 */
const termOf = ({ credit_service_key, billing_waiting_period: days }: CreditServiceOption): Words =>
  credit_service_key === 'fmcg'
    ? [`${days} araw o higit pa mula sa delivery`, `${days} days or more from delivery`]
    : [`Bayaran pagkatapos ng ${days} araw`, `Pay after ${days} days`];

const described = (world: World, option: CreditServiceOption) => {
  const count = isPlan(option) ? option.number_of_installments : option.billing_waiting_period;
  return {
    ...option,
    display_name: inLanguage(
      world,
      isPlan(option) ? [`${count} hulog`, `${count} parts`] : [`${count} araw`, `${count} days`],
    ),
    description: inLanguage(
      world,
      isPlan(option) ? [`Magbayad sa ${count} hulog`, `Pay in ${count} parts`] : termOf(option),
    ),
  };
};

const options = ({ world, store }: Call) =>
  store.credit
    ? creditOptions.map((option) =>
        described(world, atNewPrice(world, `credit-${option.credit_service_option_id}`, option)),
      )
    : [];

const limits = ({ world, store }: Call): CreditLimit[] => {
  if (!store.credit) return [];
  const { limit, available, used, today, lines } = creditOf(world, store);
  return [
    {
      type: LedraServiceTypes.OVERALL,
      type_id: 0,
      is_enabled: isTakenBack(store) ? 0 : 1,
      max_limit: money(limit),
      available_limit: money(available),
      total_balance: money(used),
      ...(today !== undefined && { daily_available_limit: money(today) }),
    },
    ...lines.map(
      (line): CreditLimit => ({
        type: line.name === 'cashLoans' ? LedraServiceTypes.SERVICE : LedraServiceTypes.SERVICE_GROUP,
        type_id: line.id,
        max_limit: money(line.limit),
        available_limit: money(line.available),
        total_balance: money(line.used),
        is_enabled: line.isOn ? 1 : 0,
      }),
    ),
  ];
};

/** A bill with the fields that all lists of bills show. */
export const billRecord = (world: World, { accountId }: Store, bill: Bill): LedraBillRecord => {
  const { id, creditType, plan, dueAt, amount, parts, open } = bill;
  const fees = sum(parts.map(({ fee }) => fee));
  const total = sum(parts.map((part) => part.amount));
  return {
    id,
    account_id: Number(accountId),
    status: !open.length
      ? 'PAID'
      : open.some((part) => isAtBank(world, part))
        ? PAYMENT_CONFIRMATION_PENDING
        : 'ACTIVE',
    due_date: localDate(dueAt),
    total_loan_amount: money(open.length ? amount : total),
    total_paid_amount: money(total - amount),
    principal_amount: money(total - fees),
    interest_amount: money(fees),
    is_paid: open.length ? 0 : 1,
    credit_type_id: creditType,
    is_ledra_installment_credit_bill: Boolean(plan),
    ...(plan && { ledra_installment_credit_info_id: Number(plan.id) }),
    credit_transaction_ids: open.map((part) => Number(part.id)),
    collection_day: collectionDay,
  };
};

/** The time from which the store may ask for a higher limit again. The key is the id of the credit line. */
const nextRequests = perStore(() => new Map<number, number>());
const mostLimit = 999_999;
const step = 500;

const askForMore = ({ world, store, body }: RestCall) => {
  const { type, type_id, amount } = body;
  const line = creditOf(world, store).lines.find(({ id }) => id === Number(type_id));
  const asked = Number(amount);
  if (!store.credit || !line?.isOn || !(asked > line.limit && asked <= mostLimit) || asked % step) {
    throw new Refusal(['Pumili ng ibang limit.', 'Please choose another limit.']);
  }
  const dates = nextRequests(world, store);
  const request = (from: number) => ({ type, type_id: line.id, next_allowed_date: localDate(from) });
  const next = dates.get(line.id) ?? 0;
  if (localDate(world.now()) < localDate(next)) {
    const details = { status: 400, code: COOLING_PERIOD_ERROR_CODE, data: request(next) };
    throw new Refusal(['Humiling ka na kamakailan.', 'You asked not long ago.'], details);
  }
  dates.set(line.id, world.now() + 30 * day);
  return { ...request(world.now() + 30 * day), reference_id: world.newId('CLI-') };
};

const loanLimit = 20_000;

/** Loans in cash. The owner uses the cash to pay a supplier. */
const loans = ({ world, store }: RestCall) => {
  const line = creditOf(world, store).lines.find(({ name }) => name === 'cashLoans');
  return {
    is_enabled: Boolean(store.credit && line?.isOn),
    is_new_user: !line?.used,
    credit_service_key: CASH_LOAN_SERVICE_KEY,
    min_amount: 500,
    max_amount: Math.min(loanLimit, line?.available ?? 0),
    payment_options: [{ name: 'ledra' }],
    providers: [{ name: 'GCash', provider_key: 'gcash', is_enabled: true, is_enabled_for_config: true }],
    misc: { feat_comment: inLanguage(world, ['Darating sa loob ng isang araw.', 'It arrives within a day.']) },
  };
};

export default {
  rest: {
    VELORA_API_BASE_URL: {
      [`GET ${GET_UNIFIED_STORE_DETAILS}`]: (call) => ({
        store_info: storeInfo(call.world, call.store),
        cso_info: options(call),
        credit_limits_info: limits(call),
      }),
      [`GET ${GET_STORES_LIST}`]: ({ world, store }) => (store.credit ? [storeInfo(world, store)] : []),
      [`GET ${GET_CREDIT_OPTIONS_LIST}`]: options,
      [`GET ${GET_CREDIT_LIMITS}`]: limits,
      [`GET ${restPaths.MY_LEDRA.GET_CREDIT_INFO_LIST}`]: ({ world, store, query }) =>
        billsOf(world, store)
          .map((bill) => billRecord(world, store, bill))
          .filter(({ status = '' }) => !query.status || String(query.status).includes(`"${status}"`)),
      [`GET ${GET_LIMITS}`]: ({ world, store }) =>
        store.credit
          ? creditOf(world, store)
              .lines.filter(({ name }) => name !== 'cashLoans')
              .map(({ id, limit }) => ({
                credit_limit_id: id,
                type: LedraServiceTypes.SERVICE_GROUP,
                type_id: id,
                max_limit: money(limit),
              }))
          : [],
      [`POST ${REQUEST_NEW_LIMIT}`]: askForMore,
    },
    CASH_LOAN_API_BASE_URL: { [`GET ${restPaths.CASH_LOAN.GET_CONFIGURATION}`]: loans },
  },
} satisfies Service;
