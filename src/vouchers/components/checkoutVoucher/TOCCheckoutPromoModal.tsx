import type { PromoTimer, VoucherRecord } from '@/contract/records/voucher';

export interface TOCCheckoutPromoModalProps {
  showModal?: boolean;
  setShowModal?: (isShown: boolean) => void;
  activeTOCCheckoutVoucher?: VoucherRecord | null;
  promoTimer?: PromoTimer | null;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
  primaryCTAText?: string;
  secondaryCTAText?: string;
  screenName?: string;
}

/** Offers once, in a pop-up, what the owner gets who checks out in time. */
export const TOCCheckoutPromoModal = (_: TOCCheckoutPromoModalProps) => null;
