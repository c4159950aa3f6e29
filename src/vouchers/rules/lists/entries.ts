import type { VoucherRecord } from '@/contract/records/voucher';
import type { VOUCHERS_GROUPING } from '@/core/appTexts/rewards';
import type { Mission } from '@/rewards/rules/missions';

// The entries in a list of deals

export type MissionEntry = Mission & { isMission: true };
export type HeadingEntry = (typeof VOUCHERS_GROUPING)[keyof typeof VOUCHERS_GROUPING] & { showSubHeading?: boolean };
export type DealEntry = VoucherRecord | MissionEntry | HeadingEntry;

export const isHeading = (entry: DealEntry): entry is HeadingEntry => 'type' in entry && entry.type === 'Heading';
export const isMission = (entry: DealEntry): entry is MissionEntry => 'isMission' in entry && entry.isMission === true;
export const isVoucher = (entry: DealEntry): entry is VoucherRecord => !isHeading(entry) && !isMission(entry);
export const isDeal = (entry: DealEntry): entry is VoucherRecord | MissionEntry => !isHeading(entry);
