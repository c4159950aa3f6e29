import { restPaths } from '@/contract/paths/restPaths';
import { OutboundQrTypes, QRTypes } from '@/contract/scanner';
import { type Call, Refusal, type RestCall, type RestHandler, type Service, signedInOnly } from '../service';
import { inLanguage } from '../settings';
import { supplierCodeOf, suppliersWithCodes } from '../world/payments/supplierCodes';
import { openCode, promoCodeOf } from '../world/rewards/promoCodes';
import { day, localTime } from '../world/time';
import { agentCode } from './account/signIn';

const schema = `
  extend type Query {
    get_verified_agent(username: String!, code: String!): VerifiedAgent
    get_voucher(code: String!): PromoCodeVoucher
  }
  type VerifiedAgent {
    display_name: String channel: String channel_photo: String
    header_icon_1: String header_title_1: String details_1: String
    header_icon_2: String header_title_2: String details_2: String
  }
  type PromoCodeVoucher {
    id: String promo_code: String promo: PromoOfCode code: String store_id: String status: String redeemed_at: String
    payload: PromoCodePayload amount_disbursed: Float
  }
  type PromoOfCode {
    id: String name: String merchant: String code: String title: String product_quantity: Int thumbnail_url: String
    start_at: String end_at: String type: String status: String
  }
  type PromoCodePayload {
    name: String title: String start_at: String end_at: String thumbnail_url: String amount_disbursed: Float
  }
`;

/**
 * Refuses callers who aren't signed in. Reading `call.store` does this, because it throws if there is no signed-in
 * store.
 */
const signedIn =
  (answer: RestHandler): RestHandler =>
  (call) =>
    call.store && answer(call);

/** The people whom the app's maker sends to stores. The service refuses the codes of all other people. */
const agents = [
  { ...agentCode, name: 'Tomas Villar', channel: 'FIELD AGENT' },
  { username: 'rider.nilo', code: 'RIDER-2024', name: 'Nilo Bautista', channel: 'SHIPPER' },
];

const verifiedAgent = ({ username, code }: { username: string; code: string }, { world }: Call) => {
  const agent = agents.find((one) => one.username === username && one.code === code);
  if (!agent) throw new Refusal(['Hindi namin kilala ang taong ito.', "We don't know this person."], { status: 404 });
  const isRider = agent.channel === 'SHIPPER';
  return {
    display_name: agent.name,
    channel: agent.channel,
    channel_photo: '',
    header_icon_1: '',
    header_title_1: inLanguage(world, ['Mga gagawin niya', 'What happens in a visit']),
    details_1: inLanguage(
      world,
      isRider
        ? ['Naghahatid ng order mo\nTumatanggap ng bayad at top-up', 'Brings your order\nTakes payments and top-ups']
        : ['Tumutulong sa app\nNagtatanong tungkol sa tindahan', 'Helps with the app\nAsks about your store'],
    ),
    header_icon_2: '',
    header_title_2: inLanguage(world, ['Hindi kailanman gagawin', 'Will never do']),
    details_2: inLanguage(world, [
      'Hihingi ng MPIN o OTP mo\nHihiram ng phone mo',
      'Ask for your MPIN or a code\nBorrow your phone',
    ]),
  };
};

const voucher = ({ code }: { code: string }, { world }: Call) => {
  const promo = openCode(world, code);
  const about = {
    name: promo.name,
    title: inLanguage(world, [`₱${promo.pesos} para sa ${promo.name}`, `₱${promo.pesos} for ${promo.name}`]),
    start_at: localTime(world.now() - 30 * day),
    end_at: localTime(world.now() + 30 * day),
    thumbnail_url: '',
  };
  return {
    id: promo.code,
    promo_code: promo.code,
    promo: { ...about, id: promo.code, merchant: promo.name, code: promo.code, product_quantity: 1, status: 'ACTIVE' },
    code: promo.code,
    status: 'ACTIVE',
    payload: { ...about, amount_disbursed: promo.pesos },
    amount_disbursed: promo.pesos,
  };
};

const places: Readonly<Record<string, object | undefined>> = {
  '201': { branch_name: 'Divisoria', subunit_name: 'Stall 12', location: 'Divisoria, Manila' },
  '202': { branch_name: 'Cubao', location: 'Cubao, Quezon City' },
};

/**
 * Finds the supplier of a scanned code. With `isByCode`, the answer has this code in place of the supplier's id. The
 * app then pays by the code and not by the id.
 */
const supplierDetails =
  (isByCode: boolean) =>
  ({ world, body }: RestCall) => {
    const found = supplierCodeOf(world, body.code);
    if (!found) return { qr_type: OutboundQrTypes.INVALID };
    const { id, name, code, qr_type, amount, service_key } = found;
    return { id: isByCode ? code : id, merchant_name: name, logo: '', qr_type, amount, service_key, ...places[id] };
  };

/** Says what a code is for, such as a payment. The app asks this only if the code itself doesn't show it. */
const useOf = ({ world, body }: RestCall) => {
  const code = String(body.code).trim();
  const rider = code.startsWith('RIDER-') && QRTypes.SHIPPER_TOPUP;
  const promo = promoCodeOf(world, code) && QRTypes.SUKI_PROMO;
  const supplier = supplierCodeOf(world, code) && QRTypes.LEDRA_OUTBOUND;
  return { qr_use_case: rider || promo || supplier || '' };
};

/** The bills for which a collector can take money. The key is the token in the QR code on the bill. */
const genuineBills: Readonly<Record<string, object | undefined>> = {
  'bill-2027-0105': { collector_name: 'Carlo Reyes', bill_number: 'LB-20270105', amount: 1250, due_date: '2027-01-05' },
};

const { GET_MERCHANT_DETAILS, GET_MERCHANTS_LIST, VALIDATE_LEDRA_COLLECTOR } = restPaths.SCAN_QR;

export default {
  schema,
  graphql: signedInOnly({ get_verified_agent: verifiedAgent, get_voucher: voucher }),
  rest: {
    SCAN_TO_PAY_API_BASE_URL: {
      [`POST ${GET_MERCHANT_DETAILS}`]: signedIn(supplierDetails(true)),
      [`GET ${GET_MERCHANTS_LIST}`]: signedIn(({ world }) => suppliersWithCodes(world)),
    },
    OUTBOUND_PAY_API_BASE_URL: {
      [`POST ${GET_MERCHANT_DETAILS}`]: signedIn(supplierDetails(false)),
      [`POST ${restPaths.UNIVERSAL_SCANNER.IDENTIFY_QR}`]: signedIn(useOf),
    },
    LEDRA_QR_API_BASE_URL: {
      [`POST ${VALIDATE_LEDRA_COLLECTOR}`]: signedIn(({ body }) => genuineBills[String(body.token)] ?? null),
    },
  },
} satisfies Service;
