import { billValidationErrors } from '@/contract/eServiceCodes';
import { BILLER_TYPE_BRIVO, FormFieldType, receiptChannels } from '@/contract/eServices';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { NOT_PAID } from '@/contract/payments';
import type { ReceiptOption } from '@/contract/records/biller';
import type { FormField } from '@/contract/records/form';
import { eServiceTypes } from '@/contract/settings';
import { payment } from '../../payment';
import { notPaid, Refusal, type RestCall, type Service } from '../../service';
import type { Words } from '../../settings';
import {
  billerCategoriesOf,
  billerOf,
  billersOf,
  feeOf,
  formOf,
  receiptOptionsOf,
  smsCostOf,
  suppliers,
} from '../../world/eservices/billers';
import { couponOf, paySale, type ServicePayment, servicePaymentOf } from '../../world/eservices/servicePayments';
import { toCentavo } from '../../world/money';
import { withAddresses as sent } from '../../world/pictures/withAddresses';
import { perStore } from '../../world/world';

const paths = eServicePaths.billers;
const { AMOUNT, REFERENCE_NUMBER } = FormFieldType;

/** The bills that the biller has accepted. The key is the token that the app got for the bill. */
const validBillsOf = perStore(() => new Map<string, string>());
const billKey = (id: unknown, account: unknown, amount: unknown) => `${id} ${account} ${Number(amount)}`;

/** An account whose number begins like this doesn't exist. So tests can try a wrong number. */
const isUnknownAccount = (account: unknown) => String(account).startsWith('000');

const openBiller = ({ world, store, body }: RestCall) => {
  const biller = billerOf(world, store, body.biller_id);
  if (!biller || String(body.account_id) !== store.accountId) {
    throw notPaid('Hindi mo mababayaran ang biller na ito.', "You can't pay this biller.");
  }
  const { account_enabled, account_blocked, is_enabled, is_blocked, status, name } = biller;
  if (account_enabled !== 1 || account_blocked || !is_enabled || is_blocked || !status) {
    throw notPaid(`Hindi available ang ${name} ngayon.`, `${name} is not available right now.`);
  }
  return biller;
};

const isRight = ({ key, required, regex }: FormField, value: unknown) => {
  const text = String(value ?? '');
  if (!text) return !required;
  return key === AMOUNT ? Number(text) > 0 : new RegExp(regex ?? '').test(text);
};

const receiptTo = (options: unknown, channel: string) =>
  (Array.isArray(options) ? (options as ReceiptOption[]) : []).find(({ comms_type }) => comms_type === channel)?.value;

/** The bill in the request, and what the store has to pay for it. */
const wanted = (call: RestCall) => {
  const { world, store, body } = call;
  const biller = openBiller(call);
  const fields: Record<string, unknown> = Object(body.fields);
  const views: FormField[] = JSON.parse(formOf(world, biller)).views;
  const wrong = views.find((field) => !isRight(field, fields[field.key]));
  if (wrong) throw notPaid(`Tingnan ulit: ${wrong.label}.`, `Please check: ${wrong.label}.`);
  const bill = Number(fields[AMOUNT]);
  const account = String(fields[biller.unique_identifier_field ?? ''] ?? '');
  if (biller.pre_paid_validation) {
    const token = String(body.validation_token ?? '');
    if (validBillsOf(world, store).get(token) !== billKey(biller.id, account, bill)) {
      throw notPaid('Hindi pa natitingnan ang bill na ito.', "This bill hasn't been checked yet.");
    }
  }
  const isSentAlone =
    biller.biller_type === BILLER_TYPE_BRIVO || biller.biller_category_name === eServiceTypes.VOUCHERS;
  const smsFee = !isSentAlone && receiptTo(body.comms_options, receiptChannels.SMS) ? smsCostOf(world) : 0;
  const fee = feeOf(biller, bill);
  if (Number(body.amount) !== bill || Number(body.pass_on_cost) !== fee || Number(body.sms_fee) !== smsFee) {
    throw notPaid(
      'Nagbago ang babayaran. Tingnan ulit ang bill.',
      'The sum has changed. Please look at the bill again.',
    );
  }
  return { biller, account, due: toCentavo(bill + fee + smsFee) };
};

/** The fields also hold the amount as the owner has typed it. */
const payeeOf = ({ body }: RestCall) =>
  JSON.stringify([Number(body.biller_id), { ...Object(body.fields), [AMOUNT]: undefined }, Number(body.amount)]);

const pay = payment({
  reference: ({ body }) => body.client_id,
  amount: ({ body }) => Number(body.amount) + Number(body.pass_on_cost) + Number(body.sms_fee),
  pay: (call) => {
    const { world, store, body } = call;
    const { biller, account, due } = wanted(call);
    const coupon = couponOf(world, store, body);
    const sale = {
      reference: String(body.client_id || world.newId('bill-')),
      subcategory: 'BILLS',
      payee: payeeOf(call),
      provider: biller.name,
      product: 'Bill',
      account,
      worth: Number(body.amount),
      price: due,
      amount: Math.max(0, toCentavo(due - (coupon?.discount ?? 0))),
      rebate: coupon?.rebate ?? 0,
      couponSession: coupon?.session,
    };
    const paid = paySale(world, store, sale, body);
    coupon?.take();
    return paid;
  },
});

const told = ({ activity, account, status, rebate }: ServicePayment) => ({
  id: activity.id,
  status,
  view_receipt: true,
  rebate_amount: rebate,
  unique_identifier: account || null,
});

const findBill = ({ world, store }: RestCall, reference: unknown) => {
  const found = servicePaymentOf(world, store, reference);
  return found?.subcategory === 'BILLS' ? found : undefined;
};

const refuseBill = (status: keyof typeof billValidationErrors, words: Words) =>
  new Refusal(words, { code: NOT_PAID, fields: { status: billValidationErrors[status] } });

/**
 * Asks the biller whether the account and the amount are right. The app calls this before the store takes the
 * customer's money.
 */
const validate = (call: RestCall) => {
  const { world, store, body } = call;
  const biller = openBiller(call);
  const account = body[biller.unique_identifier_field ?? ''];
  if (isUnknownAccount(account)) {
    throw refuseBill('IC_ERROR', [
      `Walang account na ${account} sa ${biller.name}. Tingnan ulit ang bill.`,
      `${biller.name} has no account ${account}. Please check the bill.`,
    ]);
  }
  const validation_token = world.newId('valid-');
  validBillsOf(world, store).set(validation_token, billKey(biller.id, account, body[AMOUNT]));
  return { validation_token };
};

/** Reads the code on a printed bill: "BILL", the biller's id, the account and the amount due, separated by "|". */
const decode = ({ world, store, body }: RestCall) => {
  const biller = billerOf(world, store, body.biller_id);
  const text = String(body.qr_data ?? '');
  const [kind, id, account = '', due = ''] = text.split('|');
  if (biller && kind === 'BILL' && id === String(biller.id)) {
    return JSON.stringify({ [REFERENCE_NUMBER]: account, [AMOUNT]: due });
  }
  throw new Refusal(['Hindi ito bill ng biller na ito.', 'This isn’t a bill of this biller.']);
};

export default {
  rest: {
    BILL_PAYMENTS_API_BASE_URL: {
      [`GET ${paths.GET_BILLER_CATEGORIES}`]: ({ world, origin }) => sent(billerCategoriesOf(world), origin),
      [`GET ${paths.GET_COMMS_OPTIONS}`]: ({ world }) => receiptOptionsOf(world),
      [`POST ${paths.POST_VALIDATE_PAYMENT}`]: validate,
      [`POST ${paths.POST_FETCH_QR_DATA}`]: decode,
      [`POST ${paths.POST_PAY_BILL}`]: (call) => {
        const known = findBill(call, call.body.client_id);
        if (known && known.payee !== payeeOf(call)) {
          throw notPaid('Ibang bill na ang may ganitong number.', 'Another bill goes by this id.');
        }
        return told(known ?? (pay(call) as ServicePayment));
      },
      [`GET ${paths.GET_PAYMENT_STATUS}`]: (call) => {
        const bill = findBill(call, call.query.client_id);
        return bill ? told(bill) : null;
      },
    },
    BILL_PAYMENTS_API_BASE_URL_V2: {
      [`GET ${paths.GET_BILLER_LIST}`]: ({ world, store, query, origin }) => {
        const categories = billerCategoriesOf(world);
        return sent(query.biller_type === BILLER_TYPE_BRIVO ? suppliers : billersOf(world, store), origin).map(
          ({ form, ...biller }) => ({
            ...biller,
            biller_category_name: categories.find(({ id }) => id === biller.biller_category_id)?.name,
            // Without this id, the app thinks that the store can't use the biller.
            account_id: store.accountId,
          }),
        );
      },
      [`GET ${paths.GET_FORM_FIELDS}`]: ({ world, store, query, origin }) => {
        const send = (biller: NonNullable<ReturnType<typeof billerOf>>) => ({
          id: biller.id,
          form_fields: formOf(world, biller).replaceAll('"/pictures/', `"${origin}/pictures/`),
        });
        const biller = billerOf(world, store, query.biller_id);
        return query.biller_id ? biller && send(biller) : billersOf(world, store).slice(0, 10).map(send);
      },
    },
  },
} satisfies Service;
