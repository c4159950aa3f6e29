import type { QRApplicationState } from '@/contract/qrPh';
import type { InsuranceRegistration } from '@/contract/records/insurance';
import type { ServiceStatus } from '@/contract/records/profile';
import type { CreditLine } from './credit/creditOptions';

export type MpinStatus =
  'ACTIVE' | 'FOR_NOMINATION' | 'DEVICE_VERIFICATION_PENDING' | 'DISABLED' | 'RESET_REQUEST_PENDING';
export type Channel = 'sms' | 'viber' | 'call';
type RequirementStatus = 'NOT STARTED' | 'PROCESSING' | 'COMPLETED' | 'REJECTED';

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
