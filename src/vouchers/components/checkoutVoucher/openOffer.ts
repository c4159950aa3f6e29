import type { VoucherRecord } from '@/contract/records/voucher';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isValidHttpUrl } from '@/core/values/addresses';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';

/**
 * Opens the checkout that a voucher is offered for, by the voucher's own link. Without such a link, it opens the cart.
 */
export const openOffer = (voucher?: VoucherRecord | null) => {
  const link = getVoucherFMCGMeta(voucher)?.redirection_link;
  if (isValidHttpUrl(link)) redirect({ redirect_to: link });
  else navigate('Cart', { screen: 'OrderHome' });
};
