import { useEffect } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { click_button } from '@/analytics/events/popups';
import { view_banner } from '@/analytics/events/promotions';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { OfferPopUps } from './OfferPopUps';
import { openOffer } from './openOffer';
import { TOCCheckoutTimer } from './TOCCheckoutTimer';

export interface TOCCheckoutPromoNudgeProps {
  activeTOCCheckoutVoucher: VoucherRecord;
  showCheckout?: boolean;
  /** Shows a pointer at the top right. */
  arrowUp?: boolean;
  primaryCTAText?: string;
  secondaryCTAText?: string;
  screenName?: string;
  bannerName?: string;
  buttonName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  bottomFooter?: boolean;
  forMytopItemList?: boolean;
  bannerTextNumLines?: number;
}

/** A bar that shows what the owner gets for a quick checkout. Its button leads to the checkout. */
export const TOCCheckoutPromoNudge = ({
  activeTOCCheckoutVoucher: voucher,
  showCheckout = true,
  arrowUp = true,
  primaryCTAText = texts.TOC_CHECKOUT_NA,
  secondaryCTAText = texts.TOC_MAMAYA_NA,
  screenName = '',
  bannerName = '',
  buttonName = '',
  containerStyle,
  leftContainerStyle,
  bottomFooter = false,
  forMytopItemList = false,
  bannerTextNumLines = 2,
}: TOCCheckoutPromoNudgeProps) => {
  const styles = useStyles();
  const { banner, next_action_nudge } = getVoucherFMCGMeta(voucher) ?? {};
  const { id: promo_id, promoTimer } = voucher;
  useEffect(() => {
    if (!bannerName) return;
    view_banner({ parameters: { current_screen_name: screenName, banner_name: bannerName, promo_id } });
  }, [bannerName, screenName, promo_id]);

  const press = () => {
    const button_name = buttonName || ButtonNames.CHECKOUT_NA_BUTTON;
    click_button({
      parameters: { current_screen_name: screenName, banner_name: bannerName, button_name, promo_id },
    });
    openOffer(voucher);
  };
  const frame = [styles.frame, forMytopItemList && styles.inList, containerStyle];
  // The bar inside the frame needs the same rounded corners.
  const { borderRadius } = StyleSheet.flatten<ViewStyle>(frame);
  return (
    <>
      <View style={frame} {...getID('checkout-offer')}>
        <View style={[styles.bar, { borderRadius }]}>
          <View style={[styles.words, leftContainerStyle]}>
            <Text style={styles.title} numberOfLines={lineLimit(bannerTextNumLines)}>
              {banner?.banner_text}
            </Text>
            {promoTimer && <TOCCheckoutTimer promoTimer={promoTimer} label={texts.OFFER_END_IN} />}
          </View>
          {showCheckout && (
            <>
              <Svg width={30} height="100%" viewBox="0 0 30 56" preserveAspectRatio="none" style={[styles.arrows]}>
                <Path d="M0 0H14L28 28L14 56H0Z" fill={styles.third.color} />
                <Path d="M0 0H7L21 28L7 56H0Z" fill={styles.second.color} />
                <Path d="M0 0L14 28L0 56Z" fill={styles.words.backgroundColor} />
              </Svg>
              <ZTButton
                label={primaryCTAText}
                onPress={press}
                buttonStyles={styles.button}
                textStyles={styles.label}
                buttonTestID="checkout-offer-btn"
              />
            </>
          )}
        </View>
        {arrowUp && <View style={styles.pointer} aria-hidden />}
      </View>
      {bottomFooter && <Text style={styles.footer}>{next_action_nudge?.body_text}</Text>}
      {screenName === screenNames.MerchantSelection && (
        <OfferPopUps
          voucher={voucher}
          screenName={screenName}
          primaryCTAText={primaryCTAText}
          secondaryCTAText={secondaryCTAText}
        />
      )}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  frame: { alignSelf: 'stretch', flexGrow: 1, flexShrink: 1, minHeight: 56 },
  inList: { marginVertical: 8, borderRadius: 12 },
  bar: { flexDirection: 'row', flexGrow: 1, overflow: 'hidden', backgroundColor: theme.tocCheckoutPromoPrimary },
  words: {
    flex: 1,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingLeft: 14,
    backgroundColor: theme.iconLightBG,
  },
  title: { ...Typography.boldText, ...TextSize.row, color: theme.lightBGHigh },
  arrows: { alignSelf: 'stretch' },
  second: { color: theme.tockCheckoutPromoLight },
  third: { color: theme.tocCheckoutPromoPrimaryDark },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: 100,
    paddingRight: 12,
    backgroundColor: theme.tocCheckoutPromoPrimary,
  },
  label: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.colorBGTextHigh },
  pointer: {
    position: 'absolute',
    top: -6,
    right: 24,
    width: 0,
    height: 0,
    borderBottomWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderBottomColor: theme.tocCheckoutPromoPrimary,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  footer: {
    ...Typography.regularText,
    ...TextSize.note,
    paddingVertical: 6,
    paddingHorizontal: 14,
    color: theme.colorBGTextHigh,
    backgroundColor: theme.tocCheckoutPromoPrimaryDark,
  },
}));
