import { VoucherContainer } from '@/contract/layout';
import { VoucherSource } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import {
  isBuyCustomListSource,
  isCRPVoucher,
  isMainPageSource,
  isSKUVoucher,
  isTOCVoucher,
  isVoucherApplied,
} from '@/goods/rules/deals/kinds';

// These rules decide what a voucher's card shows in each list.

interface Card {
  source?: string;
  voucher?: Partial<VoucherRecord>;
}

const { HOME, ALL, CART, DETAILS, NEAREST, NO_CART, PRODUCT, PRODUCT_CATALOG } = VoucherSource;
const among = (source: string, ...sources: readonly string[]) => sources.includes(source);

/** True if the card shows a progress bar. Only vouchers with a target have one, until the store reaches the target. */
export const showProgressBar = ({ source = HOME, voucher = {} }: Card) => {
  if (isVoucherApplied(voucher) || toNumber(voucher.target_value) <= 0) return false;
  if (isCRPVoucher(voucher)) return source === CART || voucher.crpRules?.length === 1;
  if (source === NEAREST) return true;
  return isTOCVoucher(voucher) && (among(source, ALL, CART, DETAILS) || isMainPageSource(source));
};

export const showValidity = ({ source = HOME, voucher = {} }: Card) =>
  voucher.target_value === 0 ||
  source === NO_CART ||
  isVoucherApplied(voucher) ||
  (isSKUVoucher(voucher) && (among(source, ALL, DETAILS, CART) || isMainPageSource(source))) ||
  (isCRPVoucher(voucher) && (among(source, ALL, NEAREST) || isMainPageSource(source)));

export const showRedirectionButton = ({ source = HOME, voucher = {}, isEnabled }: Card & { isEnabled: boolean }) => {
  if (isVoucherApplied(voucher) || !isEnabled) return false;
  if (isCRPVoucher(voucher)) return among(source, ALL, NEAREST, CART) || isMainPageSource(source);
  return !among(source, PRODUCT, PRODUCT_CATALOG) && !isEmpty(voucher.redirection_link);
};

/**
 * True if the voucher has several cart rules, but the card can't show them. A text then says where the owner can see
 * them.
 */
export const showViewDealProgress = ({ source = HOME, voucher = {} }: Card) =>
  !isVoucherApplied(voucher) && isCRPVoucher(voucher) && source !== CART && (voucher.crpRules?.length ?? 0) > 1;

/** The margins and the width of a card in its list. `width` is the width of the free space. */
export const getVoucherStyleProperties = (source: string, width: number) => {
  const margin = VoucherContainer.VOUCHER_CARD_MARGIN;
  if (source === ALL || isBuyCustomListSource(source))
    return { marginTop: 0, marginRight: 0, width, marginLeft: margin };
  if (among(source, NEAREST, DETAILS)) return { marginTop: margin, marginRight: 0, width, marginLeft: 0 };
  const beside = { marginTop: 5, marginRight: 10, marginLeft: 0 };
  if (source === VoucherSource.MY_LOYALTY_STATUS) return { ...beside, width };
  return { ...beside, width: isMainPageSource(source) ? width / 3.6 : width * 0.75 };
};
