import { Text, View } from 'react-native';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/names/iconNames';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getFormattedPesos, getShortPesos, tokaraRoundedDown } from '@/core/values/money';
import { isMaxDiscountSet, isPaymentOptionsVoucher, isSKUVoucher } from '@/goods/rules/deals/kinds';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

type Voucher = Partial<VoucherRecord>;

interface Look {
  /** Shows the promotion smaller, for stores that order in fewer steps. */
  showSimplifiedOrderFlowStyles?: boolean;
  /** True if the sums above the promotions already include the discounts. */
  isTakenOff?: boolean;
}

interface AppliedPromoProps extends Look {
  voucher?: Voucher;
  index: number;
}

/** A promotion of the order, and its value. */
export const AppliedPromo = ({
  voucher = {},
  showSimplifiedOrderFlowStyles = false,
  isTakenOff = isSKUVoucher(voucher),
  index,
}: AppliedPromoProps) => {
  const styles = useStyles();
  if (!voucher.voucher_code) return null;
  const { totalRebateFromPromo: coins = 0, totalDiscountFromPromo: discount = 0 } = voucher;
  const isRebate = coins > 0;
  const hasLimit = isMaxDiscountSet(voucher.max_discount) && !isPaymentOptionsVoucher(voucher);
  const testId = testIds.CONFIRM_ORDER_SCREEN.getAppliedPromoTestId(voucher, String(index));
  return (
    <View style={styles.promo} {...getID(testId)}>
      <FAIcon icon={iconNames.TAG} size={showSimplifiedOrderFlowStyles ? 14 : 16} color={styles.good.color} />
      <View style={styles.words}>
        <Text style={[styles.code, showSimplifiedOrderFlowStyles && styles.small]}>{voucher.voucher_code}</Text>
        {hasLimit && (
          <Text style={styles.limit}>
            {(isRebate ? texts.MAX_CASHBACK : texts.MAX_DISCOUNT)(getShortPesos(voucher.max_discount))}
          </Text>
        )}
        {isTakenOff && !isRebate && <Text style={styles.limit}>{texts.TAKEN_OFF}</Text>}
      </View>
      <Text style={[styles.worth, isRebate ? styles.coins : styles.good]}>
        {isRebate ? `+${getFormattedPesos(tokaraRoundedDown(coins))}` : getFormattedPesos(-discount)}
      </Text>
      {isRebate && <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={16} height={16} />}
    </View>
  );
};

/** Lists the promotions of an order. Promotions without a code are left out. */
export const AppliedPromotions = ({ vouchers, ...look }: Look & { vouchers: readonly Voucher[] }) => {
  const styles = useStyles();
  const coded = vouchers.filter(({ voucher_code }) => voucher_code);
  if (!coded.length) return null;
  return (
    <View style={styles.deals}>
      <Text style={styles.heading}>{texts.DISCOUNTS_AND_COINS}</Text>
      {coded.map((voucher, index) => (
        <AppliedPromo key={`${voucher.id}-${voucher.voucher_code}`} {...look} voucher={voucher} index={index} />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  deals: { paddingBottom: 6 },
  heading: { ...Typography.boldText, ...TextSize.lead, marginTop: 4, color: theme.textHigh },
  promo: { ...Containers.rowStartCenter, gap: 10, paddingVertical: 5 },
  words: { flex: 1 },
  code: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  small: { ...TextSize.note },
  limit: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  worth: { ...Typography.semiBoldText, ...TextSize.row },
  good: { color: theme.accentText },
  coins: { color: theme.warningText },
}));
