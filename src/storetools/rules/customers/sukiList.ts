import { SUKI_SERVICES } from '@/contract/customers';
import type { SukiRecord } from '@/contract/records/customer';
import { toLocalNumber } from '@/core/values/mobileNumbers';
import { orderBy } from '@/core/values/orderBy';

type SukiService = (typeof SUKI_SERVICES)[keyof typeof SUKI_SERVICES];

/** A customer as the server sends it. Fields that the server doesn't know are missing or null. */
export type ReceivedSuki = Pick<SukiRecord, 'id'> & { [F in keyof SukiRecord]?: SukiRecord[F] | null };

/** The phone compares the numbers of customers as texts, so all must begin with "0". Servers write them in any form. */
export const toLocalSuki = (suki: ReceivedSuki) => ({ ...suki, phone_number: toLocalNumber(suki.phone_number) });

const withTexts = (suki: ReceivedSuki) =>
  ({
    ...suki,
    first_name: suki.first_name || '',
    last_name: suki.last_name || '',
    phone_number: suki.phone_number || '',
  }) as SukiRecord;

const nameOf = ({ first_name, last_name }: SukiRecord) => `${first_name} ${last_name}`.toLowerCase();

/** Joins two lists of customers, sorted by name. If a customer is in both lists, the added record is used. */
export const mergeSukis = (current: readonly SukiRecord[], added: readonly ReceivedSuki[]) => {
  const byId = Object.fromEntries([...current, ...added].map((suki) => [suki.id, withTexts(suki)]));
  return orderBy(Object.values(byId), [nameOf]);
};

/** The customers of one service. The default is the service for selling load. Servers write the names in any case. */
export const getSukisByService = <S extends Pick<SukiRecord, 'active_services'>>(
  sukis: readonly S[] | null | undefined,
  service: SukiService = SUKI_SERVICES.TELCO_BOOK,
) => sukis?.filter(({ active_services }) => active_services?.toLowerCase().includes(service));

/** The customer who has this number and buys load. The number begins with "0". */
export const getSukiByContactNumberAndServiceType = (
  sukis: readonly SukiRecord[] | null | undefined,
  phoneNumber: string,
) => getSukisByService(sukis)?.find(({ phone_number }) => phone_number === phoneNumber);
