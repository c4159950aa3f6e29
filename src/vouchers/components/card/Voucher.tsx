import { memo } from 'react';
import { type ColorValue, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { useClickPromoVoucher } from '@/analytics/events/promotions';
import { setTTIStartTime } from '@/analytics/timing';
import { VoucherContainer } from '@/contract/layout';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { VoucherSource } from '@/contract/promotions';
import type { ProductRecord, ProductVoucher } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { navigate } from '@/core/navigation';
import { isVoucherApplied } from '@/goods/rules/deals/kinds';
import type { ProgressBarProps } from '@/rewards/components/ProgressBar';
import { Ticket } from '@/ui/components/Ticket';
import { getVoucherStyleProperties, showProgressBar } from '@/vouchers/rules/texts/cardParts';
import { rewardOf } from '@/vouchers/rules/texts/labels';
import { getRegularVoucherProgressTargetText, getRuleText } from '@/vouchers/rules/texts/progress';
import { VoucherBottomContainer } from './VoucherBottomContainer';
import { VoucherPicture } from './VoucherPicture';
import { VoucherProgressBar } from './VoucherProgressBar';

interface VoucherProps {
  voucher: ProductVoucher;
  index: number;
  /** The product to show, if the voucher is for products. */
  product?: ProductRecord;
  source?: ProgressBarProps['source'];
  /** The colour behind the card. It shows in the round cuts at the card's edge. */
  cornerBgColor?: ColorValue;
  voucherID?: string;
  screenName?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  /** Runs after a press. Without it, a press opens the voucher's details. */
  onPress?: (voucher: VoucherRecord, buttonName: string) => void;
  /** Closes the sheet that contains the card. */
  closeBottomSheet?: () => void;
}

export const Voucher = memo(
  ({
    voucher,
    index,
    product = voucher.product,
    source = VoucherSource.HOME,
    cornerBgColor,
    voucherID = '',
    screenName = '',
    customContainerStyle,
    onPress,
    closeBottomSheet,
  }: VoucherProps) => {
    const { width } = useWindowDimensions();
    const { runEventClickCarouselItem } = useClickCarouselItem();
    const { runEventClickPromoVoucherItem } = useClickPromoVoucher();
    const { promotion_id = '', name = '', voucher_description, merchant_id, rule_type, crpRules } = voucher;

    const open = () => {
      if (onPress) return onPress(voucher, ButtonNames.VOUCHER);
      runEventClickCarouselItem({
        carousel_item_clicked: promotion_id || product?.mother_product_id || product?.id || '',
        name_of_carousel: CarouselNames.VOUCHERS,
        carousel_position: index,
        merchant_id,
        current_screen_name: screenName,
      });
      runEventClickPromoVoucherItem({
        parameters: {
          promo_id: promotion_id,
          voucherApplied: isVoucherApplied(voucher),
          current_screen_name: screenName,
          promo_type: rule_type,
        },
      });
      setTTIStartTime({ key: storageKeys.TTI_START_VOUCHER_DETAILS_ACTIVITY });
      closeBottomSheet?.();
      navigate('VoucherDetails', { voucher, index });
    };

    const hasBar = showProgressBar({ source, voucher });
    const missing = () =>
      crpRules?.length === 1
        ? getRuleText(crpRules[0]!)
        : getRegularVoucherProgressTargetText({ voucher, selectedProduct: product }).target;
    const hasSeveralRules = (crpRules?.length ?? 0) > 1;
    return (
      <Ticket
        picture={<VoucherPicture voucher={voucher} />}
        reward={rewardOf(voucher)}
        title={name}
        text={voucher_description === name ? '' : voucher_description}
        progress={
          hasBar && (
            <VoucherProgressBar
              voucher={voucher}
              // With the source `ALL`, a single bar is as wide as the card.
              source={hasSeveralRules ? source : VoucherSource.ALL}
              selectedProduct={product}
              showRemainingText={false}
              barContainerStyle={bar}
            />
          )
        }
        foot={
          <VoucherBottomContainer
            voucher={voucher}
            source={source}
            index={index}
            screenName={screenName}
            remaining={hasBar && !hasSeveralRules ? missing() : undefined}
            isEnabled
            onProductItemPressed={open}
          />
        }
        onPress={open}
        cornerBgColor={cornerBgColor}
        style={[
          getVoucherStyleProperties(source, width - 2 * VoucherContainer.VOUCHER_CARD_MARGIN),
          customContainerStyle,
        ]}
        testId={voucherID}
      />
    );
  },
);

const bar = { marginTop: 8, marginBottom: 2 };
