import type { VoucherRecord } from '@/contract/records/voucher';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isValidHttpUrl } from '@/core/values/addresses';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';

/** Leads to the checkout for which a voucher is offered: by its own link, or else to the cart. */
export const openOffer = (voucher?: VoucherRecord | null) => {
  const link = getVoucherFMCGMeta(voucher)?.redirection_link;
  if (isValidHttpUrl(link)) redirect({ redirect_to: link });
  else navigate('Cart', { screen: 'OrderHome' });
};
