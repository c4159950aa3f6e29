import { useSelector } from 'react-redux';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { TOCPromoRewards, type TOCPromoRewardsProps } from './TOCPromoRewards';

type TOCPromoRewardsWrapperProps = Omit<TOCPromoRewardsProps, 'activeTOCCheckoutVoucher'>;

/** The card with the offer for a quick checkout. It shows nothing if there is no such voucher. */
export const TOCPromoRewardsWrapper = (card: TOCPromoRewardsWrapperProps) => {
  const voucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  return voucher && <TOCPromoRewards {...card} activeTOCCheckoutVoucher={voucher} />;
};
