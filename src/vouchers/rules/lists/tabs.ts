import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { VOUCHERS_GROUPING } from '@/core/appTexts/rewards';
import { isTalonOneEServCoupon } from '@/goods/rules/deals/kinds';
import { isDUriduMission } from '@/rewards/rules/missionTests';
import { type DealEntry, isHeading, isMission, isVoucher } from './entries';

const { ALL, VUDARUR, DURIDU, MY_MISSIONS } = VOUCHER_TAB_KEYS;

/** True if the deal is for services such as phone load and bills, and not for stock. */
export const isForServices = (entry: DealEntry) =>
  (isMission(entry) && isDUriduMission(entry.classification)) ||
  (isVoucher(entry) && isTalonOneEServCoupon(entry.flow));

/** The tab that a deal belongs to. */
const tabOf = (entry: DealEntry, isEserviceEnabled: boolean) => {
  const isOfService = isForServices(entry);
  if (isVoucher(entry)) return isOfService && isEserviceEnabled ? DURIDU : VUDARUR;
  if (isOfService && !isEserviceEnabled) return undefined;
  if (isMission(entry) && entry.isCheckListMission) return MY_MISSIONS;
  return isOfService ? DURIDU : VUDARUR;
};

interface Tab {
  finalVouchers?: readonly DealEntry[];
  /** The key of the tab. */
  route?: string;
  isEserviceEnabled: boolean;
}

/** The deals in one tab, from the list of all deals. */
export const getVouchersFromRoute = ({ finalVouchers = [], route = '', isEserviceEnabled }: Tab): DealEntry[] => {
  if (route === ALL) return finalVouchers.filter((entry) => isEserviceEnabled || !isForServices(entry));
  const own = finalVouchers.filter((entry) => !isHeading(entry) && tabOf(entry, isEserviceEnabled) === route);
  const heading = Object.values(VOUCHERS_GROUPING).find(({ key }) => key === route);
  // The note under a heading may not be true for all deals of a tab.
  return own.length && heading ? [{ ...heading, showSubHeading: false }, ...own] : own;
};
