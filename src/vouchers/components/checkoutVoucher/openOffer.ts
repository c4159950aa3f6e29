import type { VoucherRecord } from '@/contract/records/voucher';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isValidHttpUrl } from '@/core/values/addresses';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';

/** Opens the voucher's own link, which leads to the checkout. Without a valid link, the cart opens. */
export const openOffer = (voucher?: VoucherRecord | null) => {
  const link = getVoucherFMCGMeta(voucher)?.redirection_link;
  if (isValidHttpUrl(link)) redirect({ redirect_to: link });
  else navigate('Cart', { screen: 'OrderHome' });
};
