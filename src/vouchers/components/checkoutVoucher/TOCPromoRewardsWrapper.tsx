import { useSelector } from 'react-redux';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { TOCPromoRewards, type TOCPromoRewardsProps } from './TOCPromoRewards';

type TOCPromoRewardsWrapperProps = Omit<TOCPromoRewardsProps, 'activeTOCCheckoutVoucher'>;

/** The card of what the owner gets who checks out in time. Draws nothing without such a voucher. */
export const TOCPromoRewardsWrapper = (card: TOCPromoRewardsWrapperProps) => {
  const voucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  return voucher && <TOCPromoRewards {...card} activeTOCCheckoutVoucher={voucher} />;
};
