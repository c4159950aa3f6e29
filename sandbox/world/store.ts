import type { QRApplicationState } from '@/contract/qrPh';
import type { InsuranceRegistration } from '@/contract/records/insurance';
import type { ServiceStatus } from '@/contract/records/profile';
import type { CreditLine } from './credit/creditOptions';

export type MpinStatus =
  'ACTIVE' | 'FOR_NOMINATION' | 'DEVICE_VERIFICATION_PENDING' | 'DISABLED' | 'RESET_REQUEST_PENDING';
export type Channel = 'sms' | 'viber' | 'call';
type RequirementStatus = 'NOT STARTED' | 'PROCESSING' | 'COMPLETED' | 'REJECTED';

/** A store and its owner, with all that can differ between stores. */
export interface Store {
  username: string;
  password: string;
  accountId: string;
  storeId: string;
  name: string;
  ownerName: string;
  /** "0" and ten digits. */
  mobile: string;
  /** The result if the owner signs in with this number. */
  signIn: 'open' | 'blocked' | 'incomplete' | 'onOtherDevice';
  mpin: string | null;
  mpinStatus: MpinStatus;
  mpinTriesLeft: number;
  /** Times in milliseconds. 0 means that nothing is blocked. */
  mpinBlockedUntil: number;
  channels: Record<Channel, { status: 'ACTIVE' | 'INACTIVE'; blockedUntil: number }>;
  /** The answers, by the ids of their questions. Empty if the owner hasn't set any. */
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
  /** The place where its orders are packed, if it isn't the usual one. */
  warehouseId?: string;
  orderCount: number;
  /** One of its earlier orders hasn't come yet. */
  hasOpenOrder: boolean;
  tier: 'BRONZE' | 'SILVER' | 'GOLD';
  /** What the maker has to know of a store before it gives credit. */
  requirements: Record<'kyc' | 'gps' | 'photo', RequirementStatus>;
  /** The feature flags in which this store differs from others. */
  flags: Record<string, boolean>;
  services: Record<'QRPH' | 'TELCO' | 'LEDRA' | 'WALLETS' | 'FMCG' | 'ORDERS', ServiceStatus>;
  /** The state of the store's own code for payments. Null if the store hasn't asked for one. */
  qrPh: QRApplicationState | null;
  /** Tokara coins, in pesos. */
  coins: number;
  /** Null if the owner has no store credit. With `daily`, the store can use only so much each day. */
  credit: { limit: number; used: number; overdue: number; daily?: number } | null;
  /** The credit lines that the store can use. */
  creditLines: readonly CreditLine[];
  /** The registration for the free insurance. `period` tells if stores can register when the world begins. */
  insurance: { period: 'coming' | 'open' | 'over'; registration: InsuranceRegistration | null };
  /** How many regular customers its book holds. */
  customerCount: number;
  /**
   * Pesos that the store may give its customers in promos of the club each month, and again as many for promo codes.
   */
  promoLimit: number;
  /** Payments from this amount on are held until the owner has approved them. With 0, no payment is held. */
  verifyPaymentsFrom: number;
  /** The address for push messages to the owner's phone. */
  deviceToken?: string;
}

export const mpinTries = 3;
/** The form of a tax number. */
export const gstinPattern = '^[0-9]{2}[A-Z]{5}[0-9]{4}[A-Z][0-9A-Z]{3}$';
export const open = { status: 'ACTIVE', blockedUntil: 0 } as const;
