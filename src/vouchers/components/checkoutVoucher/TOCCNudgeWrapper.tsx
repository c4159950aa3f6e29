import { useSelector } from 'react-redux';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { TOCCheckoutPromoNudge, type TOCCheckoutPromoNudgeProps } from './TOCCheckoutPromoNudge';

interface TOCCNudgeWrapperProps extends Omit<TOCCheckoutPromoNudgeProps, 'activeTOCCheckoutVoucher'> {
  /** Shows only the voucher of this supplier. */
  merchantId?: string;
}

/** Shows what the owner gets for a quick checkout. If no voucher rewards a quick checkout, it shows nothing. */
export const TOCCNudgeWrapper = ({ merchantId, ...nudge }: TOCCNudgeWrapperProps) => {
  const voucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  if (!voucher || (merchantId && merchantId !== voucher.merchant_id)) return null;
  return <TOCCheckoutPromoNudge {...nudge} activeTOCCheckoutVoucher={voucher} />;
};
