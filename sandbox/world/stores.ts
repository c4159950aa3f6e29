import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { QRApplicationState } from '@/contract/qrPh';
import type { InsuranceRegistration } from '@/contract/records/insurance';
import type { CreditLine } from './credit/creditOptions';

export type ServiceStatus = 'ACTIVE' | 'BLOCKED' | 'INACTIVE';
export type MpinStatus =
  'ACTIVE' | 'FOR_NOMINATION' | 'DEVICE_VERIFICATION_PENDING' | 'DISABLED' | 'RESET_REQUEST_PENDING';
export type Channel = 'sms' | 'viber' | 'call';
export type RequirementStatus = 'NOT STARTED' | 'PROCESSING' | 'COMPLETED' | 'REJECTED';

/** A store owner with everything that tells one standing from another. */
export interface Store {
  username: string;
  password: string;
  accountId: string;
  storeId: string;
  name: string;
  ownerName: string;
  /** "0" and ten digits. */
  mobile: string;
  /** What the sign-in says to this number. */
  signIn: 'open' | 'blocked' | 'incomplete' | 'onOtherDevice';
  mpin: string | null;
  mpinStatus: MpinStatus;
  mpinTriesLeft: number;
  /** Moments in milliseconds; 0 where nothing is blocked. */
  mpinBlockedUntil: number;
  channels: Record<Channel, { status: 'ACTIVE' | 'INACTIVE'; blockedUntil: number }>;
  /** Answers by question id; none when the owner has not set any. */
  securityAnswers: Record<string, string>;
  storeType: 'NORMAL' | 'ESERV' | 'LD3';
  storeFormat: string;
  address: {
    address: string;
    home_details: string;
    street: string;
    subdivision: string;
    landmark: string;
    locality: string;
    city: string;
    province: string;
    point_x: number;
    point_y: number;
    cluster_id: string;
  };
  photo: string;
  gstin: string;
  /** JSON text of the answers about the store's format. */
  additionalInfo: string;
  /** What the owner wanted to do first. */
  intent: '' | 'ESERV' | 'LEDRA';
  /** Where its orders are packed, if it isn't the usual place. */
  warehouseId?: string;
  orderCount: number;
  /** Something that it has ordered before is still to come. */
  hasOpenOrder: boolean;
  tier: 'BRONZE' | 'SILVER' | 'GOLD';
  /** What the maker has to know of a store before it gives credit. */
  requirements: Record<'kyc' | 'gps' | 'photo', RequirementStatus>;
  /** Feature flags that are other than in the store's world. */
  flags: Record<string, boolean>;
  services: Record<'QRPH' | 'TELCO' | 'LEDRA' | 'WALLETS' | 'FMCG' | 'ORDERS', ServiceStatus>;
  /** How far it has come with its own code for payments; null before it has asked for one. */
  qrPh: QRApplicationState | null;
  /** Tokara coins, in pesos. */
  coins: number;
  /** Store credit; null before the owner has been given any. Some stores may only use a part of it each day. */
  credit: { limit: number; used: number; overdue: number; daily?: number } | null;
  /** What it may be used for. */
  creditLines: readonly CreditLine[];
  /** Its registration for the free insurance, and how the period for it stands when the world begins. */
  insurance: { period: 'coming' | 'open' | 'over'; registration: InsuranceRegistration | null };
  /** How many regular customers its book holds. */
  customerCount: number;
  /** Pesos that it may give its customers in promos of the club each month, and as many for promo codes. */
  promoLimit: number;
  /** Payments from this amount on are held until the owner has verified them; 0 holds none. */
  verifyPaymentsFrom: number;
  /** Under which push messages reach its owner's phone. */
  deviceToken?: string;
}

export const mpinTries = 3;
/** How tax numbers are written. */
export const gstinPattern = '^[0-9]{2}[A-Z]{5}[0-9]{4}[A-Z][0-9A-Z]{3}$';
export const open = { status: 'ACTIVE', blockedUntil: 0 } as const;

const usual: Store = {
  username: 'rosa.sarisari',
  password: 'tindahan88',
  accountId: '50011',
  storeId: '70011',
  name: 'Aling Rosa Sari-Sari',
  ownerName: 'Rosa Dimalanta',
  mobile: '09171234567',
  signIn: 'open',
  mpin: '2580',
  mpinStatus: 'ACTIVE',
  mpinTriesLeft: mpinTries,
  mpinBlockedUntil: 0,
  channels: { sms: open, viber: open, call: open },
  securityAnswers: { '1': 'bantay', '2': 'santol' },
  storeType: 'NORMAL',
  storeFormat: 'Sari-sari store',
  address: {
    address: '14, Mabini St. ,Villa Luz, San Roque, Marilao, Bulacan (beside the chapel)',
    home_details: '14',
    street: 'Mabini',
    subdivision: 'Villa Luz',
    landmark: 'beside the chapel',
    locality: 'San Roque',
    city: 'Marilao',
    province: 'Bulacan',
    point_x: 120.9482,
    point_y: 14.7581,
    cluster_id: '12',
  },
  photo: 'store-front.svg',
  gstin: '',
  additionalInfo: '',
  intent: '',
  orderCount: 14,
  hasOpenOrder: false,
  tier: 'SILVER',
  requirements: { kyc: 'COMPLETED', gps: 'COMPLETED', photo: 'COMPLETED' },
  flags: {},
  services: { QRPH: 'ACTIVE', TELCO: 'ACTIVE', LEDRA: 'ACTIVE', WALLETS: 'ACTIVE', FMCG: 'ACTIVE', ORDERS: 'ACTIVE' },
  qrPh: 'DELIVERED',
  coins: 3250.75,
  credit: { limit: 15_000, used: 4_180.5, overdue: 0, daily: 5_000 },
  creditLines: ['stock', 'services', 'cashLoans'],
  insurance: { period: 'open', registration: null },
  customerCount: 9,
  promoLimit: 500,
  verifyPaymentsFrom: 5_000,
};

const closed = { status: 'ACTIVE', blockedUntil: Date.parse('2099-01-01') } as const;

const nowhere: Store['address'] = {
  address: '',
  home_details: '',
  street: '',
  subdivision: '',
  landmark: '',
  locality: '',
  city: '',
  province: '',
  point_x: 0,
  point_y: 0,
  cluster_id: '',
};

/** Who sells load, takes QR payments or gives cash-ins has the silver tier. */
const ofBronze: Store['services'] = { ...usual.services, QRPH: 'INACTIVE', TELCO: 'INACTIVE', WALLETS: 'INACTIVE' };

/** Each differs from the usual owner in what it is there for. */
const others: (Partial<Store> & Pick<Store, 'username' | 'name' | 'ownerName' | 'mobile'>)[] = [
  {
    username: 'nena.bagong',
    name: 'Nena Bagong Tindahan',
    ownerName: 'Nena Salonga',
    mobile: '09171234502',
    mpin: null,
    mpinStatus: 'FOR_NOMINATION',
    securityAnswers: {},
    tier: 'BRONZE',
    requirements: { kyc: 'NOT STARTED', gps: 'COMPLETED', photo: 'NOT STARTED' },
    qrPh: null,
    coins: 0,
    credit: null,
    photo: '',
    orderCount: 0,
    customerCount: 0,
  },
  {
    username: 'berto.hinto',
    name: 'Mang Berto Store',
    ownerName: 'Berto Halili',
    mobile: '09171234503',
    signIn: 'blocked',
  },
  {
    username: 'lita.aparato',
    name: 'Lita Mini Mart',
    ownerName: 'Lita Carpio',
    mobile: '09171234504',
    mpinStatus: 'DEVICE_VERIFICATION_PENDING',
  },
  {
    username: 'dante.walangpin',
    name: 'Dante Corner Store',
    ownerName: 'Dante Abrera',
    mobile: '09171234505',
    mpin: null,
    mpinStatus: 'FOR_NOMINATION',
  },
  {
    username: 'ising.walangtanong',
    name: 'Aling Ising Store',
    ownerName: 'Ising Tolentino',
    mobile: '09171234506',
    securityAnswers: {},
  },
  {
    username: 'pilar.textlang',
    name: 'Pilar Variety',
    ownerName: 'Pilar Mendiola',
    mobile: '09171234508',
    channels: { sms: open, viber: { status: 'INACTIVE', blockedUntil: 0 }, call: open },
  },
  {
    username: 'gorio.sarado',
    name: 'Gorio Store',
    ownerName: 'Gorio Baltazar',
    mobile: '09171234509',
    mpinStatus: 'DISABLED',
    channels: { sms: closed, viber: closed, call: closed },
  },
  {
    username: 'tessie.load',
    name: 'Tessie Load Station',
    ownerName: 'Tessie Galvez',
    mobile: '09171234510',
    storeType: 'ESERV',
    storeFormat: 'Load station',
    credit: null,
    services: { ...usual.services, FMCG: 'INACTIVE', ORDERS: 'INACTIVE', LEDRA: 'INACTIVE' },
  },
  {
    username: 'caloy.kulang',
    name: 'Caloy Store',
    ownerName: 'Caloy Ramos',
    mobile: '09171234511',
    signIn: 'incomplete',
  },
  {
    username: 'minda.ibangphone',
    name: 'Minda Store',
    ownerName: 'Minda Ocampo',
    mobile: '09171234512',
    signIn: 'onOtherDevice',
  },
  {
    username: 'ador.utang',
    name: 'Ador Grocery',
    ownerName: 'Ador Villareal',
    mobile: '09171234513',
    coins: 120,
    credit: { limit: 8_000, used: 7_900, overdue: 2_340.25 },
    services: { ...usual.services, LEDRA: 'BLOCKED' },
  },
  {
    username: 'oliva.sabaysabay',
    name: 'Oliva Sari-Sari',
    ownerName: 'Oliva Manalo',
    mobile: '09171234514',
    flags: { [featureFlagKeys.SIMPLIFY_ORDERING]: true },
  },
  {
    username: 'gina.ginto',
    name: 'Gina Grocery',
    ownerName: 'Gina Evangelista',
    mobile: '09171234515',
    tier: 'GOLD',
    hasOpenOrder: true,
  },
  {
    username: 'puring.walangpin',
    name: 'Puring Tindahan',
    ownerName: 'Puring Velasco',
    mobile: '09171234516',
    tier: 'BRONZE',
    requirements: { kyc: 'NOT STARTED', gps: 'NOT STARTED', photo: 'NOT STARTED' },
    services: ofBronze,
    address: nowhere,
    photo: '',
    orderCount: 0,
    qrPh: null,
    coins: 0,
    credit: null,
  },
  {
    username: 'islao.infanta',
    name: 'Islao Store',
    ownerName: 'Islao Quinto',
    mobile: '09171234517',
    tier: 'BRONZE',
    requirements: { kyc: 'NOT STARTED', gps: 'COMPLETED', photo: 'COMPLETED' },
    services: ofBronze,
    address: {
      ...nowhere,
      address: '7, Rizal St. ,Poblacion 1, Infanta, Quezon',
      home_details: '7',
      street: 'Rizal',
      locality: 'Poblacion 1',
      city: 'Infanta',
      province: 'Quezon',
      point_x: 121.6494,
      point_y: 14.7425,
    },
    orderCount: 0,
    qrPh: null,
    coins: 0,
    credit: null,
  },
  {
    username: 'luming.maraming',
    name: 'Luming General Store',
    ownerName: 'Luming Pineda',
    mobile: '09171234518',
    customerCount: 300,
  },
];

/** A store as it is right after its owner has enrolled it. */
export const newStore = (fields: Partial<Store> & Pick<Store, 'username' | 'accountId' | 'storeId'>): Store =>
  structuredClone({ ...usual, ...others[0], ...fields });

export const seedStores = (): Store[] =>
  [
    usual,
    ...others.map((store, index) => ({
      ...usual,
      accountId: `${50_012 + index}`,
      storeId: `${70_012 + index}`,
      ...store,
    })),
  ].map((store) => structuredClone(store));
