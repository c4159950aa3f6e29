import { useEffect } from 'react';
import { Text, View } from 'react-native';
import type { PromoTimer, VoucherRecord } from '@/contract/records/voucher';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { Dialog } from '@/ui/modals/Dialog';
import { triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { OfferPicture } from './OfferPicture';
import { offerEvents } from './offerEvents';
import { TOCCheckoutTimer } from './TOCCheckoutTimer';

interface TOCCheckoutPromoModalProps {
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

/** A pop-up that shows what the owner gets for a quick checkout. A press outside doesn't close it. */
export const TOCCheckoutPromoModal = ({
  showModal = false,
  setShowModal,
  activeTOCCheckoutVoucher: voucher,
  promoTimer,
  onPressPrimaryButton,
  onPressSecondaryButton,
  primaryCTAText = texts.TOC_CHECKOUT_NA,
  secondaryCTAText = texts.TOC_MAMAYA_NA,
  screenName,
}: TOCCheckoutPromoModalProps) => {
  const styles = useStyles();
  const settings = getVoucherFMCGMeta(voucher)?.promo_modal;
  const { tellShown, tellCheckout, tellLater } = offerEvents(voucher, screenName);
  useEffect(() => {
    if (showModal) tellShown();
  }, [showModal]);
  if (!showModal) return null;

  const isUrgent = settings?.with_urgency_text === true;
  const putOff = () => {
    tellLater();
    triggerBottomSheetViewState(() => setShowModal?.(false), 500);
    onPressSecondaryButton?.();
  };
  return (
    <Dialog
      isDark
      onCloseModal={null}
      onRequestClose={putOff}
      picture={<OfferPicture settings={settings} />}
      title={settings?.headline ?? ''}
      message={settings?.body_text ?? ''}
      primary={{
        label: primaryCTAText,
        onPress: () => {
          tellCheckout();
          setShowModal?.(false);
          onPressPrimaryButton?.();
        },
        buttonStyles: styles.button,
        buttonTestID: 'offer-checkout-btn',
      }}
      secondary={{
        label: secondaryCTAText,
        onPress: putOff,
        buttonTestID: 'offer-later-btn',
      }}
    >
      {isUrgent || promoTimer ? (
        <View style={styles.strip}>
          {isUrgent && <Text style={styles.urgency}>{settings.urgency_text}</Text>}
          {promoTimer && <TOCCheckoutTimer promoTimer={promoTimer} label={texts.OFFER_END_IN} />}
        </View>
      ) : null}
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  strip: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 4,
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: theme.lightNegativeBG,
  },
  urgency: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.negativeDark },
  button: { backgroundColor: theme.tocCheckoutPromoPrimary },
}));
