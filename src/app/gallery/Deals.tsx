import { View } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import type { ProductVoucher } from '@/contract/records/product';
import { ProgressBar } from '@/rewards/components/ProgressBar';
import { GamificationBanner } from '@/rewards/games/components/GamificationBanner';
import { useTheme } from '@/ui/theme/themeContext';
import { Voucher } from '@/vouchers/components/card/Voucher';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const until = { display_end_time: '2027-06-30 16:00:00', redirection_link: 'storeline://open/merchant?id=1' };
const cashback = { promo_type: 'DYNAMIC_REBATE', rebate_type: 'ABSOLUTE', rebate_value: 50 };
const onCart = { rule_type: 'total_order_cart', metric: 'order_value', target_value: 3000 };
const rule = (progress: number, rule_progress_bar: string) => ({
  progress,
  rule_progress_bar,
  metric: 'order_value',
  rules_operator: 'AND',
  ids: [{ id: '1', target_value: 500, quantity: 0, amount: 0 }],
});
const onRules = { rule_type: 'criteria_reward_promo', target_value: 500 };

const vouchers: readonly ProductVoucher[] = [
  {
    id: '1',
    name: 'Cashback sa punong cart',
    voucher_description: 'Sa order na ₱3,000 pataas',
    progress: 1860,
    ...until,
    ...cashback,
    ...onCart,
  },
  {
    id: '2',
    name: '₱100 off',
    voucher_description: 'Sa order na ₱2,000 pataas',
    voucherAppliedStatus: 2,
    ...until,
    ...onCart,
    promo_type: 'DISCOUNT',
    rebate_type: 'ABSOLUTE',
    rebate_value: 100,
  },
  {
    id: '3',
    name: 'Almusal',
    voucher_description: 'Umorder ng ₱500 na Kapehan at ₱500 na Gatasa',
    ...until,
    ...onRules,
    promo_type: 'DISCOUNT',
    rebate_type: 'PERCENTAGE',
    rebate_value: 5,
    crpRules: [rule(100, 'Kapehan'), rule(40, 'Gatasa')],
  },
  {
    id: '4',
    name: 'Kapehan',
    voucher_description: 'Sa bawat pakete',
    rebate_value: 2.5,
    target_value: 0,
    ...until,
    rule_type: 'product',
    promo_type: 'DYNAMIC_REBATE',
    rebate_type: 'ABSOLUTE',
    product: sampleProducts.longName,
  },
  {
    id: '5',
    name: 'Isang napakahabang pangalan ng deal na hindi kasya sa dalawang linya ng maliit na telepono',
    voucher_description: 'Para sa lahat ng de-lata, sardinas, corned beef, tuna at iba pang paninda ng tindahan mo',
    ...until,
    ...onRules,
    ...cashback,
    rebate_value: 1250.5,
    crpRules: [rule(40, 'ng de-lata at sardinas')],
  },
];

/** Vouchers and missions in their different looks. */
export const Deals = () => {
  const theme = useTheme();
  return (
    <>
      <Sample name="Voucher">
        <View style={{ gap: 8, marginHorizontal: -14 }}>
          {vouchers.map((voucher, index) => (
            <Voucher key={voucher.id} voucher={voucher} index={index} source={VoucherSource.ALL} />
          ))}
        </View>
      </Sample>
      <Sample name="Voucher in the cart">
        <Voucher voucher={vouchers[2]!} index={0} source={VoucherSource.CART} />
      </Sample>
      <Sample name="ProgressBar: full width, and in a small card">
        {[0, 40, 100].map((percentage) => (
          <ProgressBar
            key={percentage}
            source={VoucherSource.ALL}
            progressPercentage={percentage}
            progressBackgroundColor={theme.borderTertiary}
            remaining={`₱${100 - percentage}.00 pa`}
            remainingStyle={{ color: theme.textLow }}
          />
        ))}
        <View style={{ flexDirection: 'row' }}>
          <ProgressBar source={VoucherSource.CART} progressPercentage={70} showRemaining={false} />
        </View>
      </Sample>
      <Sample name="GamificationBanner">
        <GamificationBanner />
      </Sample>
    </>
  );
};
