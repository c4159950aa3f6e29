import { TOCPromoRewards, type TOCPromoRewardsProps } from './TOCPromoRewards';
import { useOffer } from './useOffer';

type TOCPromoRewardsWrapperProps = Omit<TOCPromoRewardsProps, 'activeTOCCheckoutVoucher'>;

/** The card of what the owner gets who checks out in time. Draws nothing without such a voucher. */
export const TOCPromoRewardsWrapper = (card: TOCPromoRewardsWrapperProps) => {
  const { voucher, onTimerEnd } = useOffer(card.onTimerEnd);
  return voucher && <TOCPromoRewards {...card} activeTOCCheckoutVoucher={voucher} onTimerEnd={onTimerEnd} />;
};
