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
  /** The number begins with 0, and ten digits follow. */
  mobile: string;
  /** What happens when the owner signs in. */
  signIn: 'open' | 'blocked' | 'incomplete' | 'onOtherDevice';
  mpin: string | null;
  mpinStatus: MpinStatus;
  mpinTriesLeft: number;
  /** The MPIN is blocked until this time, in milliseconds. 0 means that it isn't blocked. */
  mpinBlockedUntil: number;
  channels: Record<Channel, { status: 'ACTIVE' | 'INACTIVE'; blockedUntil: number }>;
  /** The answers to the security questions, by the id of the question. Empty if the owner has chosen no questions. */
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
  /** The owner's answers to questions about the business, as JSON text. */
  additionalInfo: string;
  /** What the owner wanted to use first, as chosen in the sign-up: services or credit. */
  intent: '' | 'ESERV' | 'LEDRA';
  /** The warehouse that packs the store's orders. Only stores of number 1 can return goods. */
  warehouseId: string;
  orderCount: number;
  /** True if the store's last order hasn't been delivered yet. */
  hasOpenOrder: boolean;
  tier: 'BRONZE' | 'SILVER' | 'GOLD';
  /** The checks that the store has to pass before it can get credit, each with its status. */
  requirements: Record<'kyc' | 'gps' | 'photo', RequirementStatus>;
  /** The feature flags of this store that differ from the usual ones. */
  flags: Record<string, boolean>;
  services: Record<'QRPH' | 'TELCO' | 'LEDRA' | 'WALLETS' | 'FMCG' | 'ORDERS', ServiceStatus>;
  /** The status of the store's QR code for payments. Null if the store hasn't asked for one. */
  qrPh: QRApplicationState | null;
  /** The coins in the store's wallet, in pesos. */
  coins: number;
  /** The store credit, or null if the store has none. `daily` is the credit that the store can use in one day. */
  credit: { limit: number; used: number; overdue: number; daily?: number } | null;
  creditLines: readonly CreditLine[];
  /** True if a payment with coins leaves one purchase of a credit bill open. A bill with one purchase is paid in full. */
  clearsBillsInPart?: boolean;
  /** The free insurance for stores. `period` says whether stores can register when the world begins. */
  insurance: { period: 'coming' | 'open' | 'over'; registration: InsuranceRegistration | null };
  /** How many customers are in the store's list at the start. */
  customerCount: number;
  /**
   * How many pesos the store may give its customers in a month. The limit applies separately to coupons and to promo
   * codes.
   */
  promoLimit: number;
  /** The owner has to approve each payment of this sum or more. 0 means that no payment needs an approval. */
  verifyPaymentsFrom: number;
  /** The id of the owner's phone for push messages. */
  deviceToken?: string;
}

export const mpinTries = 3;
/** What a tax number looks like, as a regular expression. */
export const gstinPattern = '^[0-9]{2}[A-Z]{5}[0-9]{4}[A-Z][0-9A-Z]{3}$';
export const open = { status: 'ACTIVE', blockedUntil: 0 } as const;
