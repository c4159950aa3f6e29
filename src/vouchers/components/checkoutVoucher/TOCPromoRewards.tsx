import { type ReactNode, useEffect } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { view_banner } from '@/analytics/events/promotions';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { openOffer } from './openOffer';
import { TOCCheckoutTimer } from './TOCCheckoutTimer';

export interface TOCPromoRewardsProps {
  activeTOCCheckoutVoucher?: VoucherRecord | null;
  /** Shows the button that leads to the checkout. */
  showFooter?: boolean;
  /** Shown above the button that leads to the checkout. */
  children?: ReactNode;
  header?: ReactNode;
  checkoutButtonStyle?: StyleProp<ViewStyle>;
  screenName?: string;
  tocRewardContainerStyle?: StyleProp<ViewStyle>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
  showDescription?: boolean;
  /** Shows the headline from `next_action_nudge` as the title, and not the text from `banner`. */
  isNextNudge?: boolean;
  bannerName?: string;
  checkoutButtonName?: string;
}

/** A card that shows what the owner gets for a quick checkout. Its button leads to the checkout. */
export const TOCPromoRewards = ({
  activeTOCCheckoutVoucher: voucher = null,
  showFooter = true,
  children,
  header,
  checkoutButtonStyle,
  screenName = '',
  tocRewardContainerStyle,
  bottomContainerStyle,
  showDescription,
  isNextNudge,
  bannerName,
  checkoutButtonName,
}: TOCPromoRewardsProps) => {
  const styles = useStyles();
  const { banner, next_action_nudge, with_timer, timer_duration } = getVoucherFMCGMeta(voucher) ?? {};
  const event = {
    current_screen_name: screenName,
    banner_name: bannerName || customBannerIds.CHECKOUT_STICKY_NUDGE,
    promo_id: voucher?.promotion_id ?? '',
  };
  useEffect(() => {
    if (voucher) view_banner({ parameters: event });
  }, [voucher, screenName, bannerName]);

  const press = () => {
    const button_name = checkoutButtonName || ButtonNames.CHECKOUT_STICKY_NUDGE_BUTTON;
    click_button({ parameters: { ...event, button_name } });
    openOffer(voucher);
  };
  return (
    <View style={[styles.card, tocRewardContainerStyle]}>
      {header}
      <View style={styles.bar}>
        <View style={styles.words}>
          <Text style={styles.title} numberOfLines={2}>
            {isNextNudge ? next_action_nudge?.headline : banner?.banner_text}
          </Text>
          {with_timer && timer_duration && voucher?.promoTimer ? (
            <TOCCheckoutTimer
              promoTimer={voucher.promoTimer}
              label={texts.OFFER_END_IN}
              labelStyle={styles.light}
              separatorStyle={styles.light}
            />
          ) : null}
        </View>
        <ZTIcons icon={illustrationNames.ZT_TOC_REWARDS} width={98} height={62} />
      </View>
      <View style={bottomContainerStyle}>
        {showDescription && <Text style={styles.description}>{next_action_nudge?.body_text}</Text>}
        {children}
        {showFooter && (
          <ZTButton
            label={texts.TOC_CHECKOUT_NA}
            onPress={press}
            buttonStyles={[styles.button, checkoutButtonStyle]}
            textStyles={styles.label}
            rightIconComponent={<FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.label.color} />}
            buttonTestID="checkout-reward-btn"
          />
        )}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.highlight },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 78,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: theme.tocCheckoutPromoPrimary,
  },
  words: { flex: 1, gap: 4 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.colorBGTextHigh },
  light: { color: theme.colorBGTextHigh },
  description: { ...Typography.regularText, ...TextSize.text, padding: 12, color: theme.textMid },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    backgroundColor: theme.tocCheckoutPromoPrimaryDark,
  },
  label: { ...Typography.boldText, ...TextSize.lead, color: theme.colorBGTextHigh },
}));
