import { Text, View } from 'react-native';
import { useClickClaimVoucher } from '@/analytics/events/promotions';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { VOUCHER_APPLIED_STATUS_VALUE, VoucherSource } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { redirect } from '@/core/links';
import { addTangoZulu, toMonthDay } from '@/core/values/dates';
import { isCRPVoucher, isSKUVoucher, isTalonOneEServCoupon, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { showRedirectionButton, showValidity, showViewDealProgress } from '@/vouchers/rules/texts/cardParts';
import { getVoucherRedirectionLink } from '@/vouchers/rules/texts/labels';
import { texts } from '@/vouchers/texts';

const hasSeveralRules = ({ crpRules = [], ...voucher }: VoucherRecord) => isCRPVoucher(voucher) && crpRules.length > 1;

const isForTheseGoods = (voucher: VoucherRecord, source: string) =>
  source === VoucherSource.PRODUCT &&
  isSKUVoucher(voucher) &&
  voucher.voucherAppliedStatus !== VOUCHER_APPLIED_STATUS_VALUE.NOT_COMPLETE;

const labelOf = (voucher: VoucherRecord, source: string) => {
  if (isTalonOneEServCoupon(voucher.flow)) return texts.GO;
  if (isVoucherApplied(voucher) || isForTheseGoods(voucher, source)) return texts.AVAILABLE;
  return hasSeveralRules(voucher) ? texts.VIEW_PROMO : texts.ORDER_MORE;
};

interface VoucherBottomContainerProps {
  voucher: VoucherRecord;
  source: string;
  /** A text that says how much the owner must still order to earn the voucher. */
  remaining?: string;
  isEnabled: boolean;
  index: number;
  screenName: string;
  /** Runs after a press on the card. */
  onProductItemPressed: () => void;
}

/** The lower part of a voucher's card. It shows how long the voucher is valid, and whether the store has earned it. */
export const VoucherBottomContainer = (props: VoucherBottomContainerProps) => {
  const { voucher, source, remaining, isEnabled, index, screenName, onProductItemPressed } = props;
  const styles = useStyles();
  const { runEventClickClaimVoucherItem } = useClickClaimVoucher();
  const label = labelOf(voucher, source);

  const follow = () => {
    runEventClickClaimVoucherItem({
      name_of_carousel: CarouselNames.VOUCHERS,
      promo_id: voucher.promotion_id,
      current_screen_name: screenName,
    });
    const link = getVoucherRedirectionLink(voucher);
    if (hasSeveralRules(voucher) || !link) onProductItemPressed();
    else redirect({ redirect_to: link });
  };

  return (
    <>
      <View style={styles.notes}>
        {showViewDealProgress({ source, voucher }) && (
          <View style={styles.row}>
            <Text style={styles.note}>{texts.VIEW_DEAL_PROGRESS}</Text>
            <FAIcon icon={iconNames.ARROW_RIGHT} size={11} color={styles.note.color} />
          </View>
        )}
        {Boolean(remaining) && <Text style={styles.missing}>{remaining}</Text>}
        {!remaining && showValidity({ source, voucher }) && Boolean(voucher.display_end_time) && (
          <Text style={styles.note}>
            {texts.VALID_TILL} {toMonthDay(addTangoZulu(voucher.display_end_time))}
          </Text>
        )}
      </View>
      {isVoucherApplied(voucher) || isForTheseGoods(voucher, source) ? (
        <View style={styles.row}>
          <FAIcon icon={iconNames.CHECK_CIRCLE} size={16} color={styles.earned.color} />
          <Text style={[styles.label, styles.earned]}>{label}</Text>
        </View>
      ) : (
        <ZTButton
          label={label}
          buttonTestID={`${label}-btn-${index}`}
          isVisible={showRedirectionButton({ source, voucher, isEnabled })}
          onPress={follow}
          hitSlop={18}
          buttonStyles={styles.row}
          textStyles={[styles.label, styles.way]}
          rightIconComponent={<FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.way.color} />}
        />
      )}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  notes: { flexShrink: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  missing: { ...Typography.semiBoldText, ...TextSize.note, color: theme.warningText },
  label: { ...Typography.boldText, ...TextSize.row },
  earned: { color: theme.accentText },
  way: { color: theme.textPrimary },
}));
