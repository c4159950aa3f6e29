import { VoucherSource } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { VOUCHERS_GROUPING } from '@/core/appTexts/rewards';
import { isBuyCustomListSource, isTOCCheckoutVoucher, isTOCCRPVoucher, isTOCVoucher } from '@/goods/rules/deals/kinds';
import { getAppliedVouchers, getNotAppliedVouchers } from '@/goods/rules/deals/lookUps';
import { sortTOCVouchers, sortVouchers } from '@/goods/rules/deals/sorting';
import type { Mission } from '@/rewards/rules/missions';
import { isDUriduMission } from '@/rewards/rules/missionTests';
import type { DealEntry } from './entries';
import { getMissionsGroupedByStatus } from './missionGroups';

type Vouchers = readonly VoucherRecord[];

const getVouchersGroupedByStatus = (vouchers: Vouchers, isTOC = false) => {
  const sort = isTOC ? sortTOCVouchers : sortVouchers;
  return {
    appliedVouchers: sort(getAppliedVouchers(vouchers)),
    notAppliedVouchers: sort(getNotAppliedVouchers(vouchers)),
  };
};

export interface DealsOfScreen {
  crpVouchers?: Vouchers;
  tocVouchers?: Vouchers;
  skuVouchers?: Vouchers;
  missions?: readonly Mission[];
  /** Coupons for services, as vouchers. */
  talonOneCoupons?: Vouchers;
  source?: string;
  lastOrderDate?: string | number | null;
}

const { MyMissions, CartVouchers, OtherVouchers, DUriduMissions } = VOUCHERS_GROUPING;

/** The list of all deals, with their headings. */
const withHeadings = ({
  crpVouchers = [],
  tocVouchers = [],
  skuVouchers = [],
  missions = [],
  talonOneCoupons = [],
  source,
  lastOrderDate,
}: DealsOfScreen): DealEntry[] => {
  const inOrder = (some: readonly Mission[]) => getMissionsGroupedByStatus(some, source, lastOrderDate).flat();
  const others = missions.filter(({ isCheckListMission }) => !isCheckListMission);
  const checklist = inOrder(missions.filter(({ isCheckListMission }) => isCheckListMission));
  const ofServices = inOrder(others.filter(({ classification }) => isDUriduMission(classification)));
  const ofStock = inOrder(others.filter(({ classification }) => !isDUriduMission(classification)));

  const offered = tocVouchers.filter(isTOCCheckoutVoucher);
  const selectable = getVouchersGroupedByStatus(tocVouchers.filter(isTOCVoucher), true);
  const orderRules = getVouchersGroupedByStatus(tocVouchers.filter(isTOCCRPVoucher), true);
  const rules = getVouchersGroupedByStatus(crpVouchers);
  const skus = getVouchersGroupedByStatus(skuVouchers);
  // Applied vouchers come first, then the others. Each group starts with `offered`, because those have a time limit.
  const forCart = [
    ...[...getAppliedVouchers(offered), ...selectable.appliedVouchers].map((voucher, index) => ({
      ...voucher,
      isSelected: index === 0,
    })),
    ...getNotAppliedVouchers(offered),
    ...selectable.notAppliedVouchers,
  ];
  const otherDeals = [
    ...rules.notAppliedVouchers,
    ...rules.appliedVouchers,
    ...orderRules.appliedVouchers,
    ...orderRules.notAppliedVouchers,
    ...skus.notAppliedVouchers,
    ...skus.appliedVouchers,
    ...ofStock,
  ];
  const forServices = [...talonOneCoupons, ...ofServices];
  return [
    ...(checklist.length ? [MyMissions, ...checklist] : []),
    ...(forCart.length || otherDeals.length ? [CartVouchers, ...forCart, OtherVouchers, ...otherDeals] : []),
    ...(forServices.length ? [DUriduMissions, ...forServices] : []),
  ];
};

/** The deals of a screen, in the order in which it shows them. */
export const getSortedVouchers = (deals: DealsOfScreen): DealEntry[] => {
  const { crpVouchers = [], tocVouchers = [], skuVouchers = [], source = '' } = deals;
  if (source === VoucherSource.ALL) return withHeadings(deals);
  if (isBuyCustomListSource(source)) return [...sortTOCVouchers(tocVouchers), ...sortVouchers(skuVouchers)];
  const groups = [
    getVouchersGroupedByStatus(crpVouchers),
    getVouchersGroupedByStatus(tocVouchers, true),
    getVouchersGroupedByStatus(skuVouchers),
  ];
  const [soon = [], ...others] = getMissionsGroupedByStatus(deals.missions, source, deals.lastOrderDate);
  return [
    ...(deals.talonOneCoupons ?? []),
    ...groups.flatMap(({ notAppliedVouchers }) => notAppliedVouchers),
    ...groups.flatMap(({ appliedVouchers }) => appliedVouchers),
    ...others.flat(),
    ...soon,
  ];
};
