import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { useClickClaimVoucher } from '@/analytics/events/promotions';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { VoucherSource } from '@/contract/promotions';
import type { ProductVoucher } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { isValidHttpUrl } from '@/core/values/addresses';
import { dateFormats } from '@/core/values/dateFormats';
import { addTangoZulu, formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isTOCVoucher, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { DataContext } from '@/goods/state/dataContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Banner } from '@/ui/components/Banner';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CRPRuleItem } from '@/vouchers/components/CRPRuleItem';
import { VoucherProgressBar } from '@/vouchers/components/card/VoucherProgressBar';
import { setAllVouchersTTIs } from '@/vouchers/components/setAllVouchersTTIs';
import {
  generateTextWithBullets,
  getCompletedVoucherLabel,
  getCouponMerchantName,
  getVoucherOrderLabel,
  getVoucherRedirectionLink,
  getVoucherTargetValueWithUnit,
  rewardOf,
} from '@/vouchers/rules/texts/labels';
import { formulateVoucherProgress } from '@/vouchers/rules/texts/progress';
import { texts } from '@/vouchers/texts';
import { VoucherDetailsAddItems } from './VoucherDetailsAddItems';

const screenName = screenNames.Vouchers.VoucherDetailsActivity;

export const openAllDeals = () => {
  click_button({ parameters: { 'Button Name': ButtonNames.GET_OTHER_SUPER_DEALS, current_screen_name: screenName } });
  setAllVouchersTTIs();
  navigate('AllVouchers', { screenName: screenNames.AllVouchersActivity });
};

const VoucherLabelsContainer = ({ label, children }: { label: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{children}</Text>
    </View>
  );
};

/** Shows what the store still has to do for the reward, or that it has earned the reward. */
const Progress = ({ voucher }: { voucher: ProductVoucher }) => {
  const styles = useStyles();
  const { product, target_value } = voucher;
  const isVoucherComplete = isVoucherApplied(voucher);
  const { remainingTargetValue } = formulateVoucherProgress({ isVoucherComplete, voucher, product });
  const write = () => {
    if (isVoucherComplete) return getCompletedVoucherLabel(voucher);
    if (isTOCVoucher(voucher)) return `${Object.values(getVoucherOrderLabel(voucher)).filter(Boolean).join(' ')}!`;
    const missing = getVoucherTargetValueWithUnit(voucher, remainingTargetValue);
    return `${texts.ADD_SMALL} ${missing} ${texts.MORE_TO_GET} ${rewardOf(voucher)}!`;
  };
  if (!isVoucherComplete && !Number(target_value)) return null;
  const { color } = isVoucherComplete ? styles.earned : styles.missing;
  return (
    <View style={styles.progress}>
      <View style={styles.row}>
        <FAIcon
          icon={isVoucherComplete ? iconNames.CART_CIRCLE_CHECKED : iconNames.CART_PLUS}
          size={18}
          color={color}
        />
        <Text style={[styles.sentence, { color }]}>{write()}</Text>
      </View>
      {!isVoucherComplete && (
        <VoucherProgressBar voucher={voucher} selectedProduct={product} source={VoucherSource.DETAILS} />
      )}
    </View>
  );
};

/** All details of a voucher, with a button for earning or using it. */
export const VoucherBody = ({ voucher }: { voucher: VoucherRecord }) => {
  const styles = useStyles();
  const { runEventClickClaimVoucherItem } = useClickClaimVoucher();
  const { name, promotion_id, voucher_code, voucher_description, crpRules = [], display_end_time } = voucher;
  const isForService = voucher.is_talon_one_coupon;

  const follow = () => {
    runEventClickClaimVoucherItem({
      name_of_carousel: CarouselNames.VOUCHERS,
      promo_id: promotion_id,
      current_screen_name: screenName,
    });
    // Not every deal has a link. Without one, the owner goes on to the services, or to the goods of the supplier.
    const place = isForService ? 'services' : `merchant?id=${voucher.merchant_id ?? ''}`;
    const link = getVoucherRedirectionLink(voucher) || `https://${envConfig.DEEPLINK_DOMAIN}/${place}`;
    if (isValidHttpUrl(link)) redirect({ redirect_to: link });
    else Toast({ message: texts.INVALID_LINK_TO_PROMO });
  };
  const wayOn = () => {
    if (isForService) return texts.GO;
    return isVoucherApplied(voucher) ? appStrings.ORDER_NOW : texts.ORDER_MORE;
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Banner imgUrl={voucher.voucher_banner_image} />
        <View style={styles.block}>
          <View>
            {voucher_code !== name && <Text style={styles.code}>{voucher_code}</Text>}
            <Text style={styles.name}>{name}</Text>
            {voucher_description !== name && <Text style={styles.value}>{voucher_description}</Text>}
          </View>
          {crpRules.length ? (
            <View>
              {crpRules.map((rule, index) => (
                <CRPRuleItem
                  key={rule.rule_id}
                  rule={rule}
                  voucher={voucher}
                  showRulesOperator={index < crpRules.length - 1}
                />
              ))}
            </View>
          ) : (
            <Progress voucher={voucher} />
          )}
          <View style={styles.line} />
          {rewardOf(voucher) !== '' && (
            <VoucherLabelsContainer label={texts.WHAT_YOU_WILL_GET}>
              {isDiscountVoucher(voucher) || !toNumber(voucher.rebate_value)
                ? rewardOf(voucher)
                : `${rewardOf(voucher)} ${texts.inCoins}`}
            </VoucherLabelsContainer>
          )}
          {!isForService && (
            <VoucherLabelsContainer label={texts.ORDER_FROM}>
              {getCouponMerchantName(voucher, DataContext.get().merchants)}
            </VoucherLabelsContainer>
          )}
          {Boolean(display_end_time) && (
            <VoucherLabelsContainer label={texts.UNTIL}>
              {formatDate(addTangoZulu(display_end_time), dateFormats.mmmmDdYyyy)}
            </VoucherLabelsContainer>
          )}
          {Boolean(voucher.voucher_details) && (
            <VoucherLabelsContainer label={texts.HOW_TO_AVAIL}>
              {generateTextWithBullets(voucher.voucher_details)}
            </VoucherLabelsContainer>
          )}
          {isTOCVoucher(voucher) && <VoucherDetailsAddItems voucher={voucher} />}
          <LargeButton
            label={texts.GET_OTHER_SUPER_DEALS}
            onPress={openAllDeals}
            isPlain
            buttonTestID="other-deals-btn"
          />
        </View>
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={wayOn()} onPress={follow} buttonTestID="claim-voucher-btn" />
      </ScreenFoot>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 14, padding: 14 },
  code: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
  name: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  label: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textLow },
  value: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  line: { height: 0, borderTopWidth: 1, borderStyle: 'dashed', borderColor: theme.borderPrimary },
  progress: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sentence: { ...Typography.semiBoldText, ...TextSize.row, flex: 1 },
  earned: { color: theme.accentText },
  missing: { color: theme.textHigh },
}));
