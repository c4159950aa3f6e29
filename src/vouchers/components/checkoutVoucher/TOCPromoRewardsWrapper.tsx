import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TOCPromoRewards } from './TOCPromoRewards';
import { type OnTimerEnd, useOffer } from './useOffer';

export interface TOCPromoRewardsWrapperProps {
  /** With the button that leads to the checkout. */
  showFooter?: boolean;
  /** Stands above that button. */
  children?: ReactNode;
  header?: ReactNode;
  checkoutButtonStyle?: StyleProp<ViewStyle>;
  screenName?: string;
  tocRewardContainerStyle?: StyleProp<ViewStyle>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
  showDescription?: boolean;
  /** Takes its title from the voucher's next-action nudge, not from its banner. */
  isNextNudge?: boolean;
  bannerName?: string;
  checkoutButtonName?: string;
  onTimerEnd?: OnTimerEnd;
}

/** The card of what the owner gets who checks out in time. Draws nothing without such a voucher. */
export const TOCPromoRewardsWrapper = (card: TOCPromoRewardsWrapperProps) => {
  const { voucher, onTimerEnd } = useOffer(card.onTimerEnd);
  return voucher && <TOCPromoRewards {...card} activeTOCCheckoutVoucher={voucher} onTimerEnd={onTimerEnd} />;
};
