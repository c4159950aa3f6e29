import { useSelector } from 'react-redux';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { TOCPromoRewards, type TOCPromoRewardsProps } from './TOCPromoRewards';

type TOCPromoRewardsWrapperProps = Omit<TOCPromoRewardsProps, 'activeTOCCheckoutVoucher'>;

/** The card with the offer for a quick checkout. If no voucher rewards a quick checkout, it shows nothing. */
export const TOCPromoRewardsWrapper = (card: TOCPromoRewardsWrapperProps) => {
  const voucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  return voucher && <TOCPromoRewards {...card} activeTOCCheckoutVoucher={voucher} />;
};
