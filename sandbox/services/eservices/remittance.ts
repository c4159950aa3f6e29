import { coinGroups } from '@/contract/coins';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { DynamicViewType, FormFieldType, paymentModeCodes } from '@/contract/eServices';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { RemittanceFieldView, RemittancePartners, RemittanceReply } from '@/contract/records/remittance';
import { payment } from '../../payment';
import { notPaid, type RestCall, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { creditOptions } from '../../world/credit/creditOptions';
import {
  fieldsOf,
  leastSent,
  mostSent,
  remittanceFee,
  remittancePartner,
  remittancePartnersOf,
  transferOf,
} from '../../world/eservices/remittance';
import { paySale } from '../../world/eservices/servicePayments';
import { inPesos, money, toCentavo } from '../../world/money';
import { addActivity } from '../../world/orders/activities';
import { withAddresses } from '../../world/pictures/withAddresses';
import { addCoins } from '../../world/wallet/coins';
import { localNumber } from '../../world/world';

const { GET_PARTNERS, GET_PROCESSING_FEE, POST_SEND, POST_RECEIVE } = eServicePaths.remittance;

const creditKey = 'Remittance';
const creditOption = creditOptions.find(({ credit_service_key }) => credit_service_key === creditKey);
const modes: Readonly<Record<string, string>> = { tokara: paymentModeCodes.TOKARA, velora: paymentModeCodes.LEDRA };

const sending: Words = ['Ipinadala', 'Money sent'];
const payingOut: Words = ['Ibinigay sa customer', 'Money paid out'];

const openPartner = ({ world, store }: RestCall, id: unknown) => {
  const partner = store.services.WALLETS === 'ACTIVE' ? remittancePartner(world, id) : undefined;
  if (partner) return partner;
  throw notPaid('Hindi available ang partner na ito ngayon.', 'This partner is not available right now.');
};

const isPicture = (value: unknown) => value instanceof Blob && value.size > 0;

const isRight = ({ key, type, required, regex }: RemittanceFieldView, body: RestCall['body']) => {
  if (type === DynamicViewType.Image) return !required || isPicture(body[key]);
  if (key === 'signature_field') return !required || isPicture(body.signature_image);
  const text = String(body[key] ?? '');
  return text ? new RegExp(regex ?? '').test(text) : !required;
};

const checkFields = (fields: readonly RemittanceFieldView[], body: RestCall['body']) => {
  const wrong = fields.find((field) => !isRight(field, body));
  if (wrong) throw notPaid(`Tingnan ulit: ${wrong.title}.`, `Please check: ${wrong.title}.`);
};

const referenceOf = ({ body }: RestCall) => body.c_order_id;
const customerOf = ({ body }: RestCall) => localNumber(body[FormFieldType.RECEIVER_MOBILE_NUMBER]);

const send = payment({
  reference: referenceOf,
  amount: ({ body }) => body.amount,
  pay: (call, sent): RemittanceReply => {
    const { world, store, body } = call;
    const partner = openPartner(call, body.partner_id);
    if (sent < leastSent || sent > mostSent) {
      throw notPaid(
        `${inPesos(leastSent, 0)} hanggang ${inPesos(mostSent, 0)} lang.`,
        `Only ${inPesos(leastSent, 0)} to ${inPesos(mostSent, 0)}.`,
      );
    }
    checkFields(fieldsOf(world, partner, 'send'), body);
    const fee = remittanceFee(partner, sent, body.region_id);
    if (Number(body.processing_fee) !== fee) {
      throw notPaid(
        'Nagbago ang processing fee. Tingnan ulit ang babayaran.',
        'The processing fee has changed. Please look at the sum again.',
      );
    }
    const reference = String(body.c_order_id || world.newId('remittance-'));
    const customer = customerOf(call);
    const sale = {
      reference,
      creditKey,
      rebate: partner.rebate,
      subcategory: 'REMITTANCE',
      payee: `${partner.id} ${customer} ${sent}`,
      provider: partner.name,
      product: inLanguage(world, sending),
      account: customer,
      amount: toCentavo(sent + fee + partner.smsCharge),
    };
    const payment_mode = modes[String(body.payment_mode)];
    const { activity } = paySale(world, store, sale, {
      payment_mode,
      credit_service_option_id: creditOption?.credit_service_option_id,
    });
    return { order_id: String(activity.id), rebate: partner.rebate };
  },
});

/** Finds the transfer that a customer wants to collect. The request holds the code of this transfer. */
const waiting = ({ world, body }: RestCall) => {
  const transfer = transferOf(world, body.partner_ref_id);
  if (transfer && String(transfer.partnerId) === String(body.partner_id)) return transfer;
  throw notPaid('Walang padala sa code na ito.', 'There is no money under this code.');
};

const receive = payment({
  reference: referenceOf,
  amount: (call) => waiting(call).amount,
  pay: (call, amount): RemittanceReply => {
    const { world, store, body } = call;
    const partner = openPartner(call, body.partner_id);
    const transfer = waiting(call);
    if (transfer.isPaid) throw notPaid('Nakuha na ang padalang ito.', 'This money has been paid out already.');
    checkFields(fieldsOf(world, partner, 'receive'), body);
    if (Number(body.amount) !== amount) {
      throw notPaid('Hindi ito ang halaga ng padala.', 'This isn’t the sum that was sent.');
    }
    transfer.isPaid = true;
    const details = inLanguage(world, payingOut);
    // The store pays out its own cash to the customer. So the store gets the same amount in coins.
    addCoins(world, store, { amount, group: coinGroups.services, title: partner.name, details });
    const { id } = addActivity(world, store, {
      subcategory: 'REMITTANCE',
      provider_name: partner.name,
      product_offering: details,
      account_number: customerOf(call),
      user_reference_no: String(body.c_order_id || world.newId('remittance-')),
      app_status: telcoStatusCodes.STATUS_SUCCESSFUL,
      txn_amount: money(amount),
      total_amount_paid: money(amount),
    });
    return { order_id: String(id), rebate: 0 };
  },
});

/** Money that customers send and collect at a store. */
export default {
  rest: {
    REMITTANCE_API_BASE_URL: {
      [`GET ${GET_PARTNERS}`]: ({ world, store, origin }): RemittancePartners => ({
        is_store_blocked: store.services.WALLETS === 'BLOCKED',
        is_store_enabled: store.services.WALLETS === 'ACTIVE',
        partners: withAddresses(remittancePartnersOf(world), origin),
      }),
      [`GET ${GET_PROCESSING_FEE}`]: (call) => {
        const { partner_id, amount, region_id } = call.query;
        const partner = openPartner(call, partner_id);
        if (!(Number(amount) > 0)) throw notPaid('Ilagay ang halaga.', 'The amount is missing.');
        return { processing_fee: remittanceFee(partner, Number(amount), region_id) };
      },
      [`POST ${POST_SEND}`]: send,
      [`POST ${POST_RECEIVE}`]: receive,
    },
  },
} satisfies Service;
