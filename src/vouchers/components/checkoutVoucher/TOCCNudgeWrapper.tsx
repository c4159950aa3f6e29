import type { StyleProp, ViewStyle } from 'react-native';
import { TOCCheckoutPromoNudge } from './TOCCheckoutPromoNudge';
import { type OnTimerEnd, useOffer } from './useOffer';

export interface TOCCNudgeWrapperProps {
  showCheckout?: boolean;
  /** Draws the pointer at the top right. */
  arrowUp?: boolean;
  primaryCTAText?: string;
  secondaryCTAText?: string;
  /** Decides what happens then; else the offer ends. */
  onTimerEnd?: OnTimerEnd;
  screenName?: string;
  bannerName?: string;
  buttonName?: string;
  /** Shows only the voucher of this supplier. */
  merchantId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  bottomFooter?: boolean;
  forMytopItemList?: boolean;
  bannerTextNumLines?: number;
}

/** What the owner gets who checks out in time. Draws nothing without such a voucher. */
export const TOCCNudgeWrapper = ({ merchantId, ...nudge }: TOCCNudgeWrapperProps) => {
  const { voucher, onTimerEnd } = useOffer(nudge.onTimerEnd);
  if (!voucher || (merchantId && merchantId !== voucher.merchant_id)) return null;
  return <TOCCheckoutPromoNudge {...nudge} activeTOCCheckoutVoucher={voucher} onTimerEnd={onTimerEnd} />;
};
