import { useEffect } from 'react';
import { Text, View } from 'react-native';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { OfferPicture } from './OfferPicture';
import { offerEvents } from './offerEvents';

interface TOCCheckoutBottomSheetProps {
  activeTOCCheckoutVoucher?: VoucherRecord | null;
  onPressPrimaryCTA: () => void;
  onCloseModal?: () => void;
  screenName?: string;
}

/** A sheet that offers a voucher for a quick checkout. A press outside doesn't close it. */
export const TOCCheckoutBottomSheet = ({
  activeTOCCheckoutVoucher: voucher,
  onPressPrimaryCTA,
  onCloseModal,
  screenName,
}: TOCCheckoutBottomSheetProps) => {
  const styles = useStyles();
  const settings = getVoucherFMCGMeta(voucher)?.promo_modal;
  const { tellShown, tellCheckout, tellLater } = offerEvents(voucher, screenName);
  useEffect(() => {
    tellShown();
  }, []);
  const putOff = () => {
    onCloseModal?.();
    tellLater();
  };
  return (
    <ZTModal
      onCloseModal={null}
      onRequestClose={putOff}
      animationType="slide"
      wrapperStyles={styles.layer}
      aria-label={settings?.headline}
    >
      <View style={styles.sheet}>
        <View style={styles.picture}>
          <OfferPicture settings={settings} />
        </View>
        <Text style={styles.title}>{settings?.headline}</Text>
        <Text style={styles.text}>{settings?.body_text}</Text>
        <View style={styles.buttons}>
          <LargeButton
            label={texts.TOC_CHECKOUT_NA}
            buttonStyles={styles.button}
            onPress={() => {
              onPressPrimaryCTA();
              tellCheckout();
            }}
          />
          <LargeButton isPlain label={texts.TOC_MAMAYA_NA} onPress={putOff} />
        </View>
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 20,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  // The picture overlaps the edge of the sheet.
  picture: { marginTop: -48 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  buttons: { alignSelf: 'stretch', marginTop: 20 },
  button: { backgroundColor: theme.tocCheckoutPromoPrimary },
}));
